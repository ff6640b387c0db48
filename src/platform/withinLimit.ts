import { after } from './after';

/** React Native's own words. */
const TIMED_OUT = 'Network request timed out';

/** Nothing came back in time, and the request may still be carried out. */
export const isTimeout = (error: unknown) => error instanceof Error && error.message === TIMED_OUT;

/**
 * Gives up what is not answered in time, and says so by the signal. That is no refusal: it may have
 * been carried out all the same.
 */
export function withinLimit<Answer>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  limit: number,
  clock = after,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const controller = new AbortController();
    const callOff = clock(limit, () => {
      // Before the signal, since a request that is stopped fails too, and says less.
      reject(new TypeError(TIMED_OUT));
      controller.abort();
    });
    ask(controller.signal).then(resolve, reject).finally(callOff);
  });
}
