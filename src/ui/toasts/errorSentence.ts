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

/** "BAD_REQUEST", "HTTP 502": nothing to be read by people. */
const isCode = (message: string) => /^\w+( \d+)?$/.test(message);

/** What a person reads of a failure. Sentences of the service are shown as they came. */
export function errorSentence(error: unknown, texts: Texts): string {
  if (hasNoConnection(error)) return texts['ui.no_connection'];
  if (!(error instanceof ApiError)) return texts['common.temporary_error'];
  const key = sentences.get(error.message);
  if (!key && !isCode(error.message)) return error.message;
  return texts[key ?? 'common.temporary_error'];
}
