/** Only phones have them. */
export const clearLibraryCaches = async () => {};
