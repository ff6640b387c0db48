import type { ChatbotMessage } from '@/api/messages/contract';

import { isSlowToRepeat } from './busyHour';

test.each([
  ['20:59', 0, '10jam', false],
  ['21:00', 0, '10jam', true],
  ['22:00', 20, '10jam', true],
  ['22:00', 21, '10jam', false],
  ['22:00', 0, 'STANDARD', false],
  ['00:10', 15, '10jam', true],
  ['03:59', 0, '10jam', true],
  ['04:00', 0, '10jam', false],
])('at %s, %i minutes old, mode %s: %s', (time, age, modelType, expected) => {
  const now = new Date(`2026-03-02T${time}:30`);
  const createdAt = now.getTime() - age * 60_000 - 20_000;
  const message: ChatbotMessage = { id: '', chatbotThreadId: '', type: 'assistant', createdAt };
  expect(isSlowToRepeat({ ...message, modelType }, now)).toBe(expected);
});
