import { useLayoutEffect, useRef, useState } from 'react';

import { type Marked, type TextSelection, toggleActionMark, withoutEmptied } from './actionMark';

type ComposerField = {
  text: string;
  write: (text: string) => void;
};

/** Inserts the action mark at the cursor, and takes an empty one away as a whole. */
export function useActionMark({ text, write }: ComposerField) {
  // Android reports the cursor before a typed letter is drawn, while `text` is still without it.
  const newest = useRef(text);
  useLayoutEffect(() => {
    newest.current = text;
  }, [text]);
  const selected = useRef<TextSelection>({ start: 0, end: 0 });
  const [cursor, setCursor] = useState<TextSelection>();

  function put(next: string) {
    newest.current = next;
    write(next);
  }

  function putMarked(marked: Marked) {
    put(marked.text);
    setCursor({ start: marked.cursor, end: marked.cursor });
  }

  return {
    change(typed: string) {
      const emptied = withoutEmptied(newest.current, typed);
      if (emptied) return putMarked(emptied);
      put(typed);
      setCursor(undefined);
    },
    /** Set only until it is there. From then on the cursor is where the person puts it. */
    cursor,
    select(next: TextSelection) {
      selected.current = next;
      // Android reports that of a deleted letter before the one to set is drawn.
      setCursor((current) => (current === cursor ? undefined : current));
    },
    toggleMark: () => putMarked(toggleActionMark(newest.current, selected.current)),
  };
}
