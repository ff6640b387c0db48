/** So many browser tabs can keep drafts of one room at once. */
export const TABS_PER_ROOM = 4;

/**
 * Keeps a name from other tabs until the returned function is called or this tab is closed. Null
 * when another tab has it.
 */
export function lockName(name: string): Promise<(() => void) | null> {
  // Browsers offer locks only to pages loaded over https or from this machine.
  if (!navigator.locks) return Promise.resolve(() => undefined);
  return new Promise((resolve, reject) => {
    navigator.locks
      .request(name, { ifAvailable: true }, (lock) =>
        lock ? new Promise<void>((release) => resolve(release)) : resolve(null),
      )
      .catch(reject);
  });
}
