/**
 * The longest message, sent or reworded; "short" is for languages that say more in fewer
 * characters.
 */
export const messageLimit = { short: 800, long: 1000 };

export const situationLimit = { short: 700, long: 1000 };
