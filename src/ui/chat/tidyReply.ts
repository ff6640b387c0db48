/** Characters write the action mark `*(` in several ways; the composer's button writes it in one. */
export const tidyReply = (text: string) =>
  text
    .replaceAll('（', '(')
    .replaceAll('）', ')')
    .replace(/\*\s+\(/g, '*(');
