export type SoundOptions = {
  onStart?: () => void;
  /** The sound has ended or cannot be played. */
  onEnd?: () => void;
  /** Begins again at its end, until it is stopped. */
  loops?: boolean;
  /** Loads now, and plays once it is told to. */
  isPaused?: boolean;
};

export type Sound = {
  /** Ends and releases the sound. Nobody is told anything after that. */
  stop: () => void;
  setPaused: (isPaused: boolean) => void;
};
