import { useLayoutEffect, useRef, useState } from 'react';

import { cursorInEmptyMark, type TextSelection, toggleActionMark } from './actionMark';

type ComposerField = {
  text: string;
  write: (text: string) => void;
};

/** Inserts the action mark at the cursor, and keeps the cursor inside an empty one. */
export function useActionMark({ text, write }: ComposerField) {
  // Android reports the cursor before a typed letter is drawn, while `text` is still without it.
  const newest = useRef(text);
  useLayoutEffect(() => {
    newest.current = text;
  }, [text]);
  const selected = useRef<TextSelection>({ start: 0, end: 0 });
  const [cursor, setCursor] = useState<TextSelection>();
  const moveCursor = (at: number) => setCursor({ start: at, end: at });

  function change(next: string) {
    newest.current = next;
    write(next);
  }

  return {
    change,
    /** Set only where the cursor must go; else it is left to the field. */
    cursor,
    select(next: TextSelection) {
      selected.current = next;
      const inMark = cursorInEmptyMark(newest.current);
      if (inMark === undefined) setCursor(undefined);
      else if (next.start !== inMark || next.end !== inMark) moveCursor(inMark);
    },
    toggleMark() {
      const marked = toggleActionMark(newest.current, selected.current);
      change(marked.text);
      moveCursor(marked.cursor);
    },
  };
}
