export type SoundListener = {
  onStart: () => void;
  /** The sound has ended or cannot be played. */
  onEnd: () => void;
};
