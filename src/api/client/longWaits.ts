import { atom, getDefaultStore } from 'jotai';

import { Unconfirmed } from './ApiError';

/** What people may have to wait for: a change that is being sent again, or a picture on its way. */
type Reason = 'repetition' | 'picture';

type Wait = { reason: Reason; stop: () => void };

const store = getDefaultStore();
/** All that is under way, also in its first attempt. */
const underWay = atom<readonly Wait[]>([]);
/** Those of them that take long. */
const waits = atom<readonly Wait[]>([]);

/** Something that takes long from `begin` on, until its `end`. `stop` makes `stopped` fail. */
export function longWait(reason: Reason) {
  let stop = () => {};
  const stopped = new Promise<never>((_, reject) => {
    stop = () => reject(new Unconfirmed(new Error('It was given up')));
  });
  // Nobody listens to it before the first attempt or after the last.
  stopped.catch(() => {});
  const wait = { reason, stop };
  const others = (all: readonly Wait[]) => all.filter((each) => each !== wait);
  store.set(underWay, (all) => [...all, wait]);
  return {
    stop,
    stopped,
    begin: () => store.set(waits, (all) => [...others(all), wait]),
    end() {
      store.set(waits, others);
      store.set(underWay, others);
    },
  };
}

/** The session has ended: nothing is sent again any more. */
export const stopAllWaits = () => store.get(waits).forEach(({ stop }) => stop());

// The rest is for the note on the overlay.

/** What was under way when the overlay rose. */
const earlier = atom<readonly Wait[]>([]);

/** The overlay has risen: the person waits for what begins from now on. */
export const startWaiting = () => store.set(earlier, store.get(underWay));

/**
 * What the person waits for. Earlier changes go on in the background. They count only while nothing else is
 * under way: then the change behind the overlay may be held up by them.
 */
const shownWaits = atom((get) => {
  const isCovered = (wait: Wait) => !get(earlier).includes(wait);
  return get(underWay).some(isCovered) ? get(waits).filter(isCovered) : get(waits);
});

/** A picture that is sent again counts as a repetition. */
export const longWaitAtom = atom((get): Reason | undefined => {
  const reasons = get(shownWaits).map(({ reason }) => reason);
  return reasons.find((reason) => reason === 'repetition') ?? reasons[0];
});

/** The person no longer waits: nobody will know whether the changes were made. */
export const stopWaiting = () => store.get(shownWaits).forEach(({ stop }) => stop());
