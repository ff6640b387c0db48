import { httpClient } from '../client/HttpClient';
import type { BodyOf } from '../contract';
import type { ContentTargetType } from '../reports/contract';

type Target = { targetType: ContentTargetType; targetId: string };

export function createContentBlock(body: BodyOf<'POST /content-blocks'>) {
  return httpClient.post({ path: '/content-blocks', body, options: { isRepeated: true } });
}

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

export function deleteContentBlock({ targetType, targetId }: Target) {
  return httpClient.delete({ path: '/content-blocks', query: { targetType, targetId } });
}
