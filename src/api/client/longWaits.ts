import { atom, getDefaultStore } from 'jotai';

import { Unconfirmed } from './ApiError';

/** What people may have to wait for: a change that is being sent again, or a picture on its way. */
type Reason = 'repetition' | 'picture';

type Wait = { reason: Reason; stop: () => void };

const store = getDefaultStore();
const waits = atom<readonly Wait[]>([]);

/** A picture that is sent again counts as a repetition. */
export const longWaitAtom = atom((get): Reason | undefined => {
  const reasons = get(waits).map(({ reason }) => reason);
  return reasons.find((reason) => reason === 'repetition') ?? reasons[0];
});

/** Ends all of them: nobody will know whether the changes were made. */
export const stopWaiting = () => store.get(waits).forEach(({ stop }) => stop());

/** One of them, from `begin` to `end`. `stopped` fails when it is stopped. */
export function longWait(reason: Reason) {
  let stop = () => {};
  const stopped = new Promise<never>((_, reject) => {
    stop = () => reject(new Unconfirmed(new Error('The person has stopped waiting')));
  });
  // Nobody listens to it before the first attempt or after the last.
  stopped.catch(() => {});
  const wait = { reason, stop };
  const others = (all: readonly Wait[]) => all.filter((each) => each !== wait);
  return {
    stopped,
    begin: () => store.set(waits, (all) => [...others(all), wait]),
    end: () => store.set(waits, others),
  };
}
