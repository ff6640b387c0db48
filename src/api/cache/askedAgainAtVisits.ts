const TEN_MINUTES = 600_000;

/**
 * For a record that a screen needs, and that may change on other phones. The screen asks for it
 * again when it opens, and when the person comes back to the app or the phone to a network, but
 * only if the last answer is older than ten minutes. If the record was gone, it always asks, since
 * the app may have been wrong. Rows of lists would ask far too often.
 */
export const askedAgainAtVisits = {
  staleTime: ({ state }: { state: { data: unknown } }) => (state.data === null ? 0 : TEN_MINUTES),
};
