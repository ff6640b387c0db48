import { type RefObject, useLayoutEffect } from 'react';
import type { TextInputInstance } from 'react-native';

/** Whether the stylesheet of the page is enough, as in newer browsers. */
const growsByStyle = CSS.supports('field-sizing', 'content');

/**
 * Gives the field as many rows as its text has. They are counted in a copy, since the screen would jump
 * if the field itself were small for a moment.
 */
function fit(field: HTMLTextAreaElement) {
  const copy = field.cloneNode(true) as HTMLTextAreaElement;
  const width = `${field.offsetWidth}px`;
  Object.assign(copy.style, { position: 'absolute', width, height: 'auto', minHeight: 0 });
  field.after(copy);
  const heightWith = (rows: number) => {
    copy.rows = rows;
    return copy.getBoundingClientRect().height;
  };
  const line = heightWith(2) - heightWith(1);
  const overflow = copy.scrollHeight - copy.clientHeight;
  // A pixel of it may come from rounding.
  field.rows = 1 + Math.ceil((overflow - 1) / line);
  copy.remove();
}

/** Makes a field of several lines grow with its text. */
export function useGrowingField(field: RefObject<TextInputInstance | null>) {
  // After each rendering, since any may bring another text.
  useLayoutEffect(() => {
    const area: unknown = field.current;
    if (growsByStyle || !(area instanceof HTMLTextAreaElement)) return undefined;
    // Calls at once, and again when the field gets another width or is shown again.
    const observer = new ResizeObserver(() => fit(area));
    observer.observe(area);
    return () => observer.disconnect();
  });
}
