/** Marks around words, not "3*4*5" or "(*_*)". */
const marked = /(?<![\w*])(\*{1,2})(?=[^*]*[\p{L}\p{N}])([^*]+)\1(?![\w*])/gu;

/** In a message the marks make letters slanted or bold; in a row of few lines the words count. */
export const withoutMarks = (text: string) => text.replace(marked, '$2').replace(/\s+/g, ' ');
