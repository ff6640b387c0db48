/** What people ask about the app. */
export type AppTopic =
  | 'jam'
  | 'chatMode'
  | 'persona'
  | 'memory'
  | 'bookmark'
  | 'ownCharacter'
  | 'deleteChat'
  | 'deleteAccount';

/**
 * What a person's message is about. `real` asks whether somebody real is speaking, `life` for the
 * character's own story, `tale` for any other one or a joke, `detail` is any other question for who,
 * what or how many. `fine` says that all is well, as does a mere “yes” to an offer.
 */
export type Topic =
  | AppTopic
  | 'photo'
  | 'bye'
  | 'night'
  | 'love'
  | 'thanks'
  | 'sad'
  | 'glad'
  | 'fine'
  | 'real'
  | 'life'
  | 'who'
  | 'age'
  | 'job'
  | 'dislikes'
  | 'tastes'
  | 'praise'
  | 'mood'
  | 'doing'
  | 'home'
  | 'family'
  | 'tale'
  | 'food'
  | 'weather'
  | 'work'
  | 'laugh'
  | 'hello'
  | 'detail'
  | 'question'
  | 'anything';

/**
 * How a character speaks. In all lines `{name}` is the person, `{you}` the person as the character
 * calls them, `{said}` a few of their own words. `{self}`, `{age}`, `{job}`, `{about}`, `{tastes}`
 * and `{dislikes}` come from the character's sheet; `{likes}` is the first of its tastes, `{story}`
 * what is written about its life, and `{part}` a part of that after which more follows.
 * `{you|이|가}` takes the Korean particle that fits. A line whose words are missing is not used.
 */
export type Voice = {
  address: { named: string; unnamed: string };
  /** What is missing here, the character says like those that people make themselves. */
  says: Partial<Record<Topic, string[]>>;
  /**
   * What only this character can answer, by words of its story and its greeting. Only comfort, a
   * goodbye, a good night, `who` and `life` go before it.
   */
  story?: [RegExp, string[]][];
  /**
   * The same for everyday things in its life, like its cat. It speaks of them to whoever asks something
   * or addresses it. Who tells of a cat of their own is listened to.
   */
  asked?: [RegExp, string[]][];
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

/** Also knows how the app works. Whatever these lines name has to be found where they say. */
export type Guide = Voice & { says: Record<AppTopic, string[]> };
