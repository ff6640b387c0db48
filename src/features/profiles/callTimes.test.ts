import { readDuration, readHours } from './callTimes';

test.each([
  [0, '00:00'],
  [75, '01:15'],
  [599.6, '09:59'],
  [3700, '61:40'],
])('%d seconds read %s', (seconds, text) => expect(readDuration(seconds)).toBe(text));

test('a call that may come until midnight comes until 0 o’clock', () =>
  expect(readHours({ startHour: 21, endHour: 24 })).toEqual({ startTime: 21, endTime: 0 }));
