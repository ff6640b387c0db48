export type TextSelection = { start: number; end: number };
type Marked = { text: string; cursor: number };

/** What a character or person does, between what they say: `*(smiles)*`. */
const OPENING = '*(';
const CLOSING = ')*';
const EMPTY = OPENING + CLOSING;

/** Takes an empty mark away again, else lays one around what is selected. */
export function toggleActionMark(text: string, { start, end }: TextSelection): Marked {
  const empty = text.indexOf(EMPTY);
  if (empty >= 0) {
    return { text: text.slice(0, empty) + text.slice(empty + EMPTY.length), cursor: empty };
  }
  const before = text.slice(0, start);
  const lead = before + (before === '' || /[\n ]$/.test(before) ? '' : '\n') + OPENING;
  const action = text.slice(start, end);
  return {
    text: lead + action + CLOSING + text.slice(end),
    cursor: lead.length + (action ? action.length + CLOSING.length : 0),
  };
}

/** While a mark is empty, whatever is typed belongs into it. */
export function cursorInEmptyMark(text: string): number | undefined {
  const empty = text.indexOf(EMPTY);
  return empty < 0 ? undefined : empty + OPENING.length;
}
