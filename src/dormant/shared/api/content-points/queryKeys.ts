/**
 * Builds the key under which one content's point is cached.
 */
export const contentPointQueryKeys = {
  contentPoint: (id: string) => ['contentPoint', id],
};
