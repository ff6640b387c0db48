import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { notFound } from '../requests/Refusal';

export const chatModeRoutes = {
  'GET /chat-modes/all': () => [...records('chat-modes').values()],
  'GET /chat-modes/:id': ({ params }) => {
    const mode = records('chat-modes').get(params.id);
    if (!mode) throw notFound();
    return mode;
  },
} satisfies Handlers;
