/** What a person's message is about; the first that fits decides. */
export type Topic =
  | 'photo'
  | 'night'
  | 'love'
  | 'thanks'
  | 'sad'
  | 'food'
  | 'weather'
  | 'work'
  | 'who'
  | 'laugh'
  | 'hello'
  | 'question'
  | 'anything';

/**
 * How a character speaks. In all lines `{name}` is the person, `{you}` the person as the character
 * calls them, `{said}` a few of their own words, `{likes}` what the character is fond of;
 * `{you|이|가}` takes the Korean particle that fits. A line whose words are missing is not used.
 */
export type Voice = {
  address: { named: string; unnamed: string };
  says: Partial<Record<Topic, string[]>> & { anything: string[] };
  /** Instead of `love` once the two are close. */
  closeLove: string[];
  /** Put before a line now and then. */
  actions: string[];
  /** Put after a line now and then. */
  followUps: string[];
  /** Thought, not said. */
  thoughts: string[];
  /** What is kept of a talk. */
  memory: string;
};
