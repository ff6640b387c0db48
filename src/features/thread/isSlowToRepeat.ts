import type { ChatbotMessage } from '@/api/messages/contract';

const MINUTE = 60_000;
const SLOW_MODE = '10jam';
const FIRST_HOUR = 21;
const LAST_HOUR = 3;
const LONGEST_WAIT = 20;

/** In the busy hours a reply of the slow mode may be what the person has been waiting for. */
export function isSlowToRepeat({ modelType, createdAt }: ChatbotMessage, now: Date): boolean {
  const isBusy = now.getHours() >= FIRST_HOUR || now.getHours() <= LAST_HOUR;
  const minutes = Math.trunc((now.getTime() - createdAt) / MINUTE);
  return isBusy && modelType === SLOW_MODE && minutes <= LONGEST_WAIT;
}
