import { atom, getDefaultStore, useAtomValue } from 'jotai';

import type { User } from '../users/contract';

/** Who is signed in. Written by restore, sign-in, the live user record and sign-out alone. */
export const authAtom = atom<{ user: User | null }>({ user: null });
const authUserSelector = atom((get) => get(authAtom).user);
const authUserIdSelector = atom((get) => get(authAtom).user?.id ?? '');

export const useAuthUser = () => useAtomValue(authUserSelector);

/** The empty text while nobody is signed in. */
export const useAuthUserId = () => useAtomValue(authUserIdSelector);

export const setAuthUser = (user: User | null) => getDefaultStore().set(authAtom, { user });
export const getAuthUser = () => getDefaultStore().get(authUserSelector);
export const getAuthUserId = () => getDefaultStore().get(authUserIdSelector);
