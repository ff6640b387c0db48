import { httpClient, type RequestOptions } from '../client/HttpClient';
import type { BodyOf } from '../contract';
import type { ContentTargetType } from '../reports/contract';

export type Target = { targetType: ContentTargetType; targetId: string };

export const createContentBlock = (
  body: BodyOf<'POST /content-blocks'>,
  options?: RequestOptions,
) => httpClient.post({ path: '/content-blocks', body, options });

/** Null when the target is not blocked. */
export async function getContentBlock({ targetType, targetId }: Target) {
  const answer = await httpClient.get({
    path: '/content-blocks',
    query: { targetType, targetId },
  });
  return (Array.isArray(answer) ? answer[0] : answer) ?? null;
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
