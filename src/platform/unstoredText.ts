import { atom, getDefaultStore } from 'jotai';

/** Whose text the device has refused to store: that of the messages, or of a form. */
export const unstoredTextsAtom = atom<readonly symbol[]>([]);

/** The person is warned once for each owner. */
export const noteUnstoredText = (owner: symbol) =>
  getDefaultStore().set(unstoredTextsAtom, (owners) =>
    owners.includes(owner) ? owners : [...owners, owner],
  );
