import { atom, getDefaultStore } from 'jotai';

import { Unconfirmed } from './ApiError';

const store = getDefaultStore();
const stops = atom<readonly (() => void)[]>([]);

/** Whether a change has got no answer yet and is being sent again. */
export const isRepeatingAtom = atom((get) => get(stops).length > 0);

/** Ends all repeating: nobody will know whether the changes were made. */
export const stopRepeating = () => store.get(stops).forEach((stop) => stop());

/** One change among those that are repeated, from `begin` to `end`. `stopped` fails when it is stopped. */
export function repetition() {
  let stop = () => {};
  const stopped = new Promise<never>((_, reject) => {
    stop = () => reject(new Unconfirmed(new Error('The person has stopped waiting')));
  });
  // Nobody listens to it before the first attempt or after the last.
  stopped.catch(() => {});
  const others = (all: readonly (() => void)[]) => all.filter((each) => each !== stop);
  return {
    stopped,
    begin: () => store.set(stops, (all) => [...others(all), stop]),
    end: () => store.set(stops, others),
  };
}
