/**
 * How long to wait before the next attempt, in milliseconds: twice as long after each of the earlier
 * `failures`, up to `longest`. Chance then shortens it by up to half, since phones that lose the service
 * together would otherwise ask it in the same moment again.
 */
export const growingPause = (failures: number, first: number, longest: number): number =>
  Math.min(first * 2 ** failures, longest) * (0.5 + Math.random() / 2);
