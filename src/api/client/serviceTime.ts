/** The header that tells the time counts whole seconds, and takes a moment to arrive. */
const INACCURACY = 5_000;

/** How far the service's clock is ahead of the phone's, which people set as they like. */
let lead = 0;

/**
 * What the service's clock shows now, or showed when the phone's showed another time. A time that
 * the service has written, or will read, is compared with this one and never with the phone's.
 */
export const serviceTime = (phoneTime = Date.now()) => phoneTime + lead;

/** Takes the time from the `Date` header of an answer. */
export function learnServiceTime(date: string | null) {
  const told = Date.parse(date ?? '') - Date.now();
  if (Math.abs(told - lead) > INACCURACY) lead = told;
}
