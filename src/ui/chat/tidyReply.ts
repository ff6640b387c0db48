/**
 * Turns `* (smiles)*` into `*(smiles)*`. In `*nods* (twice)`, the blank stays: it stands between
 * two words. Only inside its brackets may the action go on in the next line. Otherwise, a list item
 * could become an action.
 */
export const withoutGaps = (text: string) =>
  text.replace(/\*[^\S\n]+(?=[(（](?:[^*()（）]*[)）])?[^*\n]*(?<!\s)\*)/g, '*');

/**
 * Characters write the action mark `*(…)*` in several ways. This turns them all into the form that
 * the text field uses.
 */
export const tidyReply = (text: string) =>
  withoutGaps(text).replaceAll('（', '(').replaceAll('）', ')');
