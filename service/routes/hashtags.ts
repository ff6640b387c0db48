import type { Hashtag } from '../../src/api/hashtags/contract';
import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { numberIn } from '../requests/numberIn';
import { notFound } from '../requests/Refusal';
import { publicChatbots } from './chatbots';

const MAIN_HASHTAGS = 8;

/** The hashtags of public characters, the most used first. */
function byUse(): Hashtag[] {
  const uses = new Map<string, number>();
  for (const name of publicChatbots().flatMap(({ hashtagNames = [] }) => hashtagNames)) {
    uses.set(name, (uses.get(name) ?? 0) + 1);
  }
  return [...records('hashtags').values()].sort(
    (one, other) => (uses.get(other.name) ?? 0) - (uses.get(one.name) ?? 0),
  );
}

export const hashtagRoutes = {
  'GET /hashtags/:id': ({ params }) => {
    const hashtag = records('hashtags').get(params.id);
    if (!hashtag) throw notFound();
    return { hashtag };
  },
  'GET /hashtags': ({ query }) => {
    if (query.tagIds !== undefined) {
      const found = query.tagIds.split(',').map((id) => records('hashtags').get(id));
      return { hashtags: found.filter((hashtag) => hashtag !== undefined) };
    }
    const isShort = query.main === 'true' || query.trending === 'true';
    const from = numberIn(query.from, 0);
    const size = numberIn(query.size, isShort ? MAIN_HASHTAGS : 30);
    return { hashtags: byUse().slice(from, from + size) };
  },
} satisfies Handlers;
