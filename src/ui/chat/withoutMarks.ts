/** Marks around words, not "3*4*5" or "(*_*)". */
const marked = /(?<![\w*])(\*{1,2})(?=[^*]*[\p{L}\p{N}])([^*]+)\1(?![\w*])/gu;

/** A picture or a link; the end of its address may be cut off. */
const addressed = /!?\[([^[\]]*)\]\(https?:[^\s)]*\)?/g;

/**
 * In a message the marks make letters slanted or bold, and show pictures; in a row of few lines the
 * words count.
 */
export const withoutMarks = (text: string) =>
  text.replace(addressed, '$1').replace(marked, '$2').replace(/\s+/g, ' ');
