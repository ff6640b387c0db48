import { atom, getDefaultStore, useAtomValue } from 'jotai';

import type { User } from '../users/contract';

/** The signed-in person. `users/patch.ts` changes their record, both here and in the cache. */
export const authAtom = atom<{ user: User | null }>({ user: null });
const authUserSelector = atom((get) => get(authAtom).user);
const authUserIdSelector = atom((get) => get(authAtom).user?.id ?? '');

export const useAuthUser = () => useAtomValue(authUserSelector);

/** Empty while nobody is signed in. */
export const useAuthUserId = () => useAtomValue(authUserIdSelector);

export const setAuthUser = (user: User | null) => getDefaultStore().set(authAtom, { user });
export const getAuthUser = () => getDefaultStore().get(authUserSelector);
export const getAuthUserId = () => getDefaultStore().get(authUserIdSelector);
