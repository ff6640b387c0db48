import type { LanguageCode } from '../../src/api/client/contract';
import type { Hashtag } from '../../src/api/hashtags/contract';
import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { numberIn } from '../requests/numberIn';
import { notFound } from '../requests/Refusal';
import { chatbotIn } from '../rules/chatbotIn';
import { spokenFor } from '../wording';
import { publicChatbots } from './chatbots';

const MAIN_HASHTAGS = 8;

/** What a use counts among characters of the reader's own language. */
const OWN = 1000;

/** The hashtags of public characters, those of the reader's language first, the most used on top. */
function byUse(language: LanguageCode): Hashtag[] {
  const uses = new Map<string, number>();
  for (const chatbot of publicChatbots().map((each) => chatbotIn(language, each))) {
    const weight = chatbot.languageCode === spokenFor(language) ? OWN : 1;
    for (const name of chatbot.hashtagNames ?? []) uses.set(name, (uses.get(name) ?? 0) + weight);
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
  'GET /hashtags': ({ query, language }) => {
    if (query.tagIds !== undefined) {
      const found = query.tagIds.split(',').map((id) => records('hashtags').get(id));
      return { hashtags: found.filter((hashtag) => hashtag !== undefined) };
    }
    const isShort = query.main === 'true' || query.trending === 'true';
    const from = numberIn(query.from, 0);
    const size = numberIn(query.size, isShort ? MAIN_HASHTAGS : 30);
    return { hashtags: byUse(language).slice(from, from + size) };
  },
} satisfies Handlers;
