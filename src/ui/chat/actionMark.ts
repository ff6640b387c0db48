export type TextSelection = { start: number; end: number };
export type Marked = { text: string; cursor: number };

/** Marks an action between spoken text: `*(smiles)*`. */
const OPENING = '*(';
const CLOSING = ')*';
const EMPTY = OPENING + CLOSING;

/**
 * Puts the mark around the selected text. If the cursor is in a mark, the action is complete, and
 * the cursor moves behind it. An empty mark is removed.
 */
export function toggleActionMark(text: string, { start, end }: TextSelection): Marked {
  const empty = text.indexOf(EMPTY);
  if (empty >= 0) {
    return { text: text.slice(0, empty) + text.slice(empty + EMPTY.length), cursor: empty };
  }
  const before = text.slice(0, start);
  const restOfMark = /\*\([^*]*$/.test(before) && /^[^*]*\)\*/.exec(text.slice(end));
  if (restOfMark) return { text, cursor: end + restOfMark[0].length };
  const lead = before + (before === '' || /[\n ]$/.test(before) ? '' : '\n') + OPENING;
  const action = text.slice(start, end);
  return {
    text: lead + action + CLOSING + text.slice(end),
    cursor: lead.length + (action ? action.length + CLOSING.length : 0),
  };
}

/**
 * For people who have pressed the button for actions, and then sent their text without one. The line
 * break before the mark stays if they went on writing right behind it.
 */
export const withoutEmptyMark = (text: string) => text.replace(/\n?\*\(\)\*(?!\S)|\*\(\)\*/g, '');

/** If somebody has deleted a part of an empty mark, such as `*)*`, this removes the rest. */
export function withoutEmptied(before: string, after: string): Marked | undefined {
  const rest = EMPTY.replace('(', '');
  for (let at = after.indexOf(rest); at >= 0; at = after.indexOf(rest, at + 1)) {
    const [start, end] = [after.slice(0, at), after.slice(at + rest.length)];
    if (before === start + EMPTY + end) return { text: start + end, cursor: at };
  }
  return undefined;
}
