/** When two texts end up in one text field, each keeps a line of its own. */
export const joinTexts = (...texts: string[]) => texts.filter(Boolean).join('\n');

/** Removes a text that was put back into the text field, if it is still there unchanged. */
export function withoutText(text: string, part: string): string {
  const start = `\n${text}\n`.indexOf(`\n${part}\n`);
  if (start < 0) return text;
  return joinTexts(text.slice(0, Math.max(0, start - 1)), text.slice(start + part.length + 1));
}
