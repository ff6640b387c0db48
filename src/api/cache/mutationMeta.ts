import type { TextKey } from '@/i18n/texts';

/** What a mutation asks of the app, which acts on it in one place. */
export type MutationMeta = {
  /**
   * The person reads of every failure: this text, or without one the sentence that belongs to the
   * error. Null tells nothing, for what nobody pressed for and for callers who tell it themselves.
   */
  failure?: TextKey | null;
  /** Tells the person that it is done, where the screen does not show it. */
  success?: TextKey;
  /** Covers the whole app with the loading overlay until the mutation settles. */
  blocksScreen?: boolean;
};

declare module '@tanstack/react-query' {
  interface Register {
    mutationMeta: MutationMeta;
  }
}
