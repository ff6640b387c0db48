import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { notFound } from '../requests/Refusal';
import { inLanguage } from '../wording';

export const chatModeRoutes = {
  'GET /chat-modes/all': ({ language }) =>
    [...records('chat-modes').values()].map((mode) => inLanguage(language, mode)),
  'GET /chat-modes/:id': ({ params, language }) => {
    const mode = records('chat-modes').get(params.id);
    if (!mode) throw notFound();
    return inLanguage(language, mode);
  },
} satisfies Handlers;
