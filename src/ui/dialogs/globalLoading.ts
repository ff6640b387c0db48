import { atom, useAtomValue, useSetAtom } from 'jotai';

/** Whether the overlay that blocks the whole app is up. One flag without a count: the first to lower it wins. */
export const globalLoading = atom(false);

const raise = atom(null, (_get, set) => set(globalLoading, true));
const lower = atom(null, (_get, set) => set(globalLoading, false));

/** Who raises the flag lowers it on every path, failures included. */
export function useGlobalLoading() {
  const loading = useAtomValue(globalLoading);
  const showLoading = useSetAtom(raise);
  const hideLoading = useSetAtom(lower);
  return { loading, showLoading, hideLoading };
}
