/**
 * Characters write the action mark `*(…)*` in several ways. This turns them all into the form that
 * the text field uses.
 */
export const tidyReply = (text: string) =>
  text
    .replaceAll('（', '(')
    .replaceAll('）', ')')
    .replace(/\*[^\S\n]+(\([^()]*\)\*)/g, '*$1');
