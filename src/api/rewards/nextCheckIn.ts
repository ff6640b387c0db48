import type { DailyCheckInStatus } from './contract';

/** From when the next check-in is possible, in milliseconds; undefined where nobody says so. */
export function nextCheckIn(status: DailyCheckInStatus | undefined): number | undefined {
  const told = status?.nextCheckInDate;
  const time = new Date((typeof told === 'object' ? told.date : told) ?? NaN).getTime();
  return Number.isNaN(time) ? undefined : time;
}
