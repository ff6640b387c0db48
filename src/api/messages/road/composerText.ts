/** When two texts end up in one text field, each keeps a line of its own. */
export const joinTexts = (...texts: string[]) => texts.filter(Boolean).join('\n');

const placeOf = (text: string, part: string) => `\n${text}\n`.indexOf(`\n${part}\n`);

/** Whether a text that was put back into the text field is still there unchanged. */
export const holdsText = (text: string, part: string) => placeOf(text, part) >= 0;

export function withoutText(text: string, part: string): string {
  const start = placeOf(text, part);
  if (start < 0) return text;
  return joinTexts(text.slice(0, Math.max(0, start - 1)), text.slice(start + part.length + 1));
}
