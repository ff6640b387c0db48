import { EmptyAnswer, isMissing } from '../client/ApiError';
import { httpClient, type RequestOptions } from '../client/HttpClient';
import type { BodyOf } from '../contract';
import type { ContentTargetType } from '../reports/contract';

export type Target = { targetType: ContentTargetType; targetId: string };

export const createContentBlock = (
  body: BodyOf<'POST /content-blocks'>,
  options?: RequestOptions,
) => httpClient.post({ path: '/content-blocks', body, options });

/** To the question for one block, an empty answer is the service's own: there is none. */
function nullIfEmpty(error: unknown): null {
  if (error instanceof EmptyAnswer || isMissing(error)) return null;
  throw error;
}

/** Null when the target is not blocked. */
export async function getContentBlock(query: Target, options?: RequestOptions) {
  const answer = await httpClient
    .get({ path: '/content-blocks', query, options })
    .catch(nullIfEmpty);
  const block = Array.isArray(answer) ? answer[0] : answer;
  return block?.targetId ? block : null;
}

export async function getMyContentBlocks(filter?: { targetType?: ContentTargetType }) {
  const answer = await httpClient.get({
    path: '/content-blocks',
    query: { targetType: filter?.targetType },
  });
  return Array.isArray(answer) ? answer : [];
}

export const deleteContentBlock = (query: Target, options?: RequestOptions) =>
  httpClient.delete({ path: '/content-blocks', query, options });
