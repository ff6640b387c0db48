import { createContext } from 'react';

import { after } from '@/platform/after';

/** Whoever types a long word, or looks for the next one, rarely rests longer than this. */
const PAUSE = 3000;

let lastLetterAt = -Infinity;

const noteLetter = () => {
  lastLetterAt = performance.now();
};

/** Whoever answers a dialog has ended what they were typing there. */
export const endTyping = () => {
  lastLetterAt = -Infinity;
};

/** Every text field calls it with each change that a person makes to its text. */
export const TypingContext = createContext(noteLetter);

const LONGEST_URGENT_WAIT = 30_000;

/** Settles once nobody has typed for a while. What is urgent waits for half a minute at most. */
export async function untilTypingRests({ isUrgent = false } = {}): Promise<void> {
  const end = isUrgent ? performance.now() + LONGEST_URGENT_WAIT : Infinity;
  for (;;) {
    const rest = Math.min(lastLetterAt + PAUSE, end) - performance.now();
    if (rest <= 0) return;
    await new Promise<void>((resolve) => after(rest, resolve));
  }
}
