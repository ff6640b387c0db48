import { ApiError } from '@/api/client/ApiError';
import type { TextKey, Texts } from '@/i18n/texts';

const sentences = new Map<string, TextKey>([
  ['FORBIDDEN_WORDS', 'ui.error.forbidden_words'],
  ['NOT_ENOUGH_JAM', 'ui.error.not_enough_jam'],
  ['NOT_FOUND', 'ui.error.not_found'],
  ['SOFT_RESTRICTED_TIME', 'ui.error.restricted_time'],
]);

/**
 * What a failed `fetch` says in browsers and on phones. Programming errors have the same type, so only
 * the message tells them apart.
 */
const hasNoConnection = (error: unknown) =>
  error instanceof Error &&
  /^(failed to fetch|fetch failed|network|load failed)/i.test(error.message);

/** Codes such as "BAD_REQUEST" or "HTTP 502", which are not meant for people. */
const isCode = (message: string) => /^\w+( \d+)?$/.test(message);

/**
 * The sentence that a person reads about an error. Sentences of the service are shown as they are.
 */
export function errorSentence(error: unknown, texts: Texts): string {
  if (hasNoConnection(error)) return texts['ui.no_connection'];
  if (!(error instanceof ApiError)) return texts['common.temporary_error'];
  const key = sentences.get(error.message);
  if (!key && !isCode(error.message)) return error.message;
  return texts[key ?? 'common.temporary_error'];
}
