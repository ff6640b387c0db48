/** On a phone the app runs once, and whatever it asks for is free. */
export const PLACES_SIDE_BY_SIDE = 1;

export const claimName =
  async (_name: string): Promise<(() => void) | null> =>
  () =>
    undefined;
