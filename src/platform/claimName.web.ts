/** Browser tabs share one storage; so many of them may write in one room at once. */
export const PLACES_SIDE_BY_SIDE = 4;

/**
 * A name that no other tab has until it is given back, or this tab ends in whatever way. Null when
 * another has it.
 */
export function claimName(name: string): Promise<(() => void) | null> {
  // Only pages of https and of this machine have locks.
  if (!navigator.locks) return Promise.resolve(() => undefined);
  return new Promise((resolve, reject) => {
    navigator.locks
      .request(name, { ifAvailable: true }, (lock) =>
        lock ? new Promise<void>((release) => resolve(release)) : resolve(null),
      )
      .catch(reject);
  });
}
