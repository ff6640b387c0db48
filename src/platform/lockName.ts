/** On a phone the app runs once, so every name is free. */
export const TABS_PER_ROOM = 1;

export const lockName =
  async (_name: string): Promise<(() => void) | null> =>
  () =>
    undefined;
