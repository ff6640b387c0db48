import { atom } from 'jotai';

/** True once the device has refused to store a text that the service does not have yet. */
export const hasUnstoredTextAtom = atom(false);
