import type { TextKey } from '@/i18n/texts';

/**
 * What a mutation asks of the app, which acts on it in one place. Without a `failure`, only a press
 * that waits for the mutation tells that it failed.
 */
export type MutationMeta = {
  /** Tells the person of a failure: with this text, or with the sentence that belongs to the error. */
  failure?: TextKey | 'error';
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
