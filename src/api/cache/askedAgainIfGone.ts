/**
 * For the query of a screen: a record that was gone is asked for again each time the screen opens, since
 * it may have been taken for gone by mistake. Rows of lists would ask far too often.
 */
export const askedAgainIfGone = {
  staleTime: ({ state }: { state: { data: unknown } }) => (state.data === null ? 0 : Infinity),
};
