import { withoutGaps } from './tidyReply';
import { typedAction } from './typedAction';

/** Bold words, but not a row of asterisks. */
const bold = /(?<![\w*])\*\*(?=[^*]*[\p{L}\p{N}])([^*]+)\*\*(?![\w*])/gu;

/** A picture or a link. The end of its address may be cut off. */
const addressed = /!?\[([^[\]]*)\]\(https?:[^\s)]*\)?/g;

/**
 * In a message, these marks make letters italic or bold, or show pictures. A row in a list has
 * little space, so it shows only the words.
 */
export const withoutMarks = (text: string) =>
  withoutGaps(text)
    .replace(addressed, '$1')
    .replace(bold, '$1')
    .replace(typedAction, '$1')
    .replace(/\s+/g, ' ');
