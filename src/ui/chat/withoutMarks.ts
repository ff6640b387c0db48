/** In a message the marks make letters slanted or bold; in a row of few lines the words count. */
export const withoutMarks = (text: string) =>
  text.replace(/(\*{1,2})([^*]+)\1/g, '$2').replace(/\s+/g, ' ');
