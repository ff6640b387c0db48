import { atom, useAtomValue, useSetAtom } from 'jotai';

/**
 * Whether the overlay that blocks the whole app is shown. There is no counter: the first caller to
 * hide it hides it for all.
 */
export const globalLoading = atom(false);

const raise = atom(null, (_get, set) => set(globalLoading, true));
const lower = atom(null, (_get, set) => set(globalLoading, false));

/** Whoever shows the overlay must hide it again on every path, failures included. */
export function useGlobalLoading() {
  const loading = useAtomValue(globalLoading);
  const showLoading = useSetAtom(raise);
  const hideLoading = useSetAtom(lower);
  return { loading, showLoading, hideLoading };
}
