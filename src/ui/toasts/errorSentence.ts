import { ApiError } from '@/api/client/ApiError';
import type { TextKey, Texts } from '@/i18n/texts';

const sentences = new Map<string, TextKey>([
  ['FORBIDDEN_WORDS', 'ui.error.forbidden_words'],
  ['NOT_ENOUGH_JAM', 'ui.error.not_enough_jam'],
  ['SOFT_RESTRICTED_TIME', 'ui.error.restricted_time'],
]);

/** Fetching fails with a TypeError everywhere, and so does a slip of ours: the words differ. */
const hasNoConnection = (error: unknown) =>
  error instanceof TypeError && /fetch|network|load failed/i.test(error.message);

/** What a person reads of a failure. Codes of the service stay in the log. */
export function errorSentence(error: unknown, texts: Texts): string {
  if (hasNoConnection(error)) return texts['ui.no_connection'];
  const key = error instanceof ApiError ? sentences.get(error.message) : undefined;
  return texts[key ?? 'common.temporary_error'];
}
