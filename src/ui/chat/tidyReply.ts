/**
 * Characters write the action mark `*(…)*` in several ways. This turns them into the one that the
 * composer uses.
 */
export const tidyReply = (text: string) =>
  text
    .replaceAll('（', '(')
    .replaceAll('）', ')')
    .replace(/\*\s+\(/g, '*(');
