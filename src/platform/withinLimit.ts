import { after } from './after';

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
      // In React Native's own words. Before the signal, since a request that is stopped fails too, and
      // says less.
      reject(new TypeError('Network request timed out'));
      controller.abort();
    });
    ask(controller.signal).then(resolve, reject).finally(callOff);
  });
}
