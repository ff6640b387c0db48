import { createContext } from 'react';

import { after } from '@/platform/after';

/**
 * People who type a long word, or look for the next one, rarely pause longer than this, in
 * milliseconds.
 */
const PAUSE = 3000;

let lastLetterAt = -Infinity;

const noteLetter = () => {
  lastLetterAt = performance.now();
};

/** People who answer a dialog have finished typing there. */
export const endTyping = () => {
  lastLetterAt = -Infinity;
};

/** How long a text field may take to grow after a letter, in milliseconds, also on a slow phone. */
const GROWING = 1000;

/** True while the last letter may still make its text field higher. */
export const hasJustTyped = () => performance.now() - lastLetterAt < GROWING;

/** Every text field calls this function whenever a person changes its text. */
export const TypingContext = createContext(noteLetter);

const LONGEST_URGENT_WAIT = 30_000;

/**
 * Settles when nobody has typed for some time. If something is urgent, it settles after half a
 * minute at the latest.
 */
export async function untilTypingRests({ isUrgent = false } = {}): Promise<void> {
  const end = isUrgent ? performance.now() + LONGEST_URGENT_WAIT : Infinity;
  for (;;) {
    const rest = Math.min(lastLetterAt + PAUSE, end) - performance.now();
    if (rest <= 0) return;
    await new Promise<void>((resolve) => after(rest, resolve));
  }
}
