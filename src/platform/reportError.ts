/**
 * Every fault comes by here, with a sentence on what has failed. It ends in the device's log; whoever
 * wants to hear of faults on people's phones sends them on from here.
 */
// eslint-disable-next-line no-restricted-syntax -- the one place
export const reportError = (what: string, error: unknown) => console.error(what, error);
