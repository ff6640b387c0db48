export const PIN_LENGTH = 4;

/** The keyboards of East Asia also write digits as wide as their letters. */
const toAscii = (digit: string) => String.fromCharCode(digit.charCodeAt(0) - 0xfee0);

/** What counts of a text that was typed or pasted as a PIN. */
export const pinDigits = (text: string) =>
  text
    .replace(/[０-９]/g, toAscii)
    .replace(/\D/g, '')
    .slice(0, PIN_LENGTH);
