import { atom, getDefaultStore } from 'jotai';

/** The owners of texts that the device has refused to store: the road of messages, or a form. */
export const unstoredTextsAtom = atom<readonly object[]>([]);

/** The person is warned once for each owner. */
export const noteUnstoredText = (owner: object) =>
  getDefaultStore().set(unstoredTextsAtom, (owners) =>
    owners.includes(owner) ? owners : [...owners, owner],
  );

/** Whoever signs in next has written none of them. */
export const forgetUnstoredTexts = () => getDefaultStore().set(unstoredTextsAtom, []);
