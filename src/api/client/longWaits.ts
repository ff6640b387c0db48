import { atom, getDefaultStore } from 'jotai';

import { Unconfirmed } from './ApiError';

/** What people may have to wait for: a change that is being sent again, or a picture on its way. */
type Reason = 'repetition' | 'picture';

type Wait = { reason: Reason; stop: () => void; number: number };

const store = getDefaultStore();
const waits = atom<readonly Wait[]>([]);
let count = 0;

/** Something that takes long from `begin` on, until its `end`. `stop` makes `stopped` fail. */
export function longWait(reason: Reason) {
  let stop = () => {};
  const stopped = new Promise<never>((_, reject) => {
    stop = () => reject(new Unconfirmed(new Error('It was given up')));
  });
  // Nobody listens to it before the first attempt or after the last.
  stopped.catch(() => {});
  const wait = { reason, stop, number: count++ };
  const others = (all: readonly Wait[]) => all.filter((each) => each !== wait);
  return {
    stop,
    stopped,
    begin: () => store.set(waits, (all) => [...others(all), wait]),
    end: () => store.set(waits, others),
  };
}

/** Waits for the end of what is sent before a change. Fails if the person stops waiting. */
export async function waitForTurn(earlier: Promise<unknown>): Promise<void> {
  const waiting = longWait('repetition');
  waiting.begin();
  try {
    await Promise.race([earlier, waiting.stopped]);
  } finally {
    waiting.end();
  }
}

/** The session has ended: nothing is sent again any more. */
export const stopAllWaits = () => store.get(waits).forEach(({ stop }) => stop());

// The rest is for the note on the overlay.

/** The number of the first that has begun since the overlay rose. */
const firstCovered = atom(0);

/** The overlay has risen: the person waits for what begins from now on. */
export const startWaiting = () => store.set(firstCovered, count);

/** What the person waits for. Earlier changes go on in the background. */
const coveredWaits = atom((get) => get(waits).filter(({ number }) => number >= get(firstCovered)));

/** A picture that is sent again counts as a repetition. */
export const longWaitAtom = atom((get): Reason | undefined => {
  const reasons = get(coveredWaits).map(({ reason }) => reason);
  return reasons.find((reason) => reason === 'repetition') ?? reasons[0];
});

/** The person no longer waits: nobody will know whether the changes were made. */
export const stopWaiting = () => store.get(coveredWaits).forEach(({ stop }) => stop());
