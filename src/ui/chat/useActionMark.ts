import { useRef, useState } from 'react';

import { cursorInEmptyMark, type TextSelection, toggleActionMark } from './actionMark';

type ComposerField = {
  text: string;
  write: (text: string) => void;
};

/** Inserts the action mark at the cursor, and keeps the cursor inside an empty one. */
export function useActionMark({ text, write }: ComposerField) {
  const selected = useRef<TextSelection>({ start: 0, end: 0 });
  const [cursor, setCursor] = useState<TextSelection>();
  const moveCursor = (at: number) => setCursor({ start: at, end: at });

  return {
    /** Set only where the cursor must go; else it is left to the field. */
    cursor,
    select(next: TextSelection) {
      selected.current = next;
      const inMark = cursorInEmptyMark(text);
      if (inMark === undefined) setCursor(undefined);
      else if (next.start !== inMark || next.end !== inMark) moveCursor(inMark);
    },
    toggleMark() {
      const marked = toggleActionMark(text, selected.current);
      write(marked.text);
      moveCursor(marked.cursor);
    },
  };
}
