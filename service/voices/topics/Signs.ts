import type { Topic } from '../Voice';

/**
 * Words by which a subject is known in a language. They are compared with a message in small letters,
 * without accents and apostrophes. A laugh counts only where little else is said, since many people
 * add one to everything.
 */
export type Signs = Partial<Record<Topic, RegExp[]>> & {
  /** Feelings that somebody doesn't have, or asks about. */
  denied?: RegExp;
};
