import { atom, useAtomValue, useSetAtom } from 'jotai';

/** There is no counter: the first caller to hide the overlay hides it for all. */
const raised = atom(false);

/** How many calls of `coverWhile` are running. They keep the overlay, whatever others hide. */
const running = atom(0);

/** What the overlay says while something takes unusually long; the back key then ends it. */
export const coverNoteAtom = atom<{ text: string; end: () => void } | null>(null);

/** Whether the overlay that blocks the whole app is shown. */
export const globalLoading = atom((get) => get(raised) || get(running) > 0);

/**
 * `coverWhile` is the safe way. Whoever calls `showLoading` must hide the overlay again on every
 * path, failures included.
 */
export function useGlobalLoading() {
  const loading = useAtomValue(globalLoading);
  const raise = useSetAtom(raised);
  const count = useSetAtom(running);

  /** Calls may overlap or contain one another: the overlay stays until the last has ended. */
  async function coverWhile<Result>(work: () => Promise<Result>): Promise<Result> {
    count((number) => number + 1);
    try {
      return await work();
    } finally {
      count((number) => number - 1);
    }
  }

  return {
    loading,
    showLoading: () => raise(true),
    hideLoading: () => raise(false),
    coverWhile,
  };
}
