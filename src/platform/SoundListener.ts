export type SoundListener = {
  onStart: () => void;
  /** The sound has come to its end, or cannot be played. */
  onEnd: () => void;
};
