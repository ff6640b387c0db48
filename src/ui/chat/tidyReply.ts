/**
 * Characters write the action mark `*(…)*` in several ways. This turns them all into the form that
 * the text field uses.
 */
export const tidyReply = (text: string) =>
  text
    .replaceAll('（', '(')
    .replaceAll('）', ')')
    // Only if a closing asterisk follows: in `*nods* (twice)`, the blank is one between words.
    .replace(/\*[^\S\n]+(?=\([^*\n]*[^\s*]\*)/g, '*');
