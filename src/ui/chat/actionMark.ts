export type TextSelection = { start: number; end: number };
type Marked = { text: string; cursor: number };

/** Marks an action between spoken text: `*(smiles)*`. */
const OPENING = '*(';
const CLOSING = ')*';
const EMPTY = OPENING + CLOSING;

/**
 * Puts the mark around the selected text. If there is an empty mark already, it is removed instead.
 */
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

/** The cursor position inside an empty mark, so that the next letters are typed into it. */
export function cursorInEmptyMark(text: string): number | undefined {
  const empty = text.indexOf(EMPTY);
  return empty < 0 ? undefined : empty + OPENING.length;
}
