/** A tag is one word: "sci fi" becomes "sci_fi". */
export const transformHashtagName = (name: string) => name.replace(/\s+/g, '_');
