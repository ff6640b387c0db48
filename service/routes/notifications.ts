import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { newestPage } from '../requests/newestPage';
import { notFound } from '../requests/Refusal';

export const notificationRoutes = {
  'GET /notifications': ({ query: { from, limit }, caller }) => {
    const own = [...records('notifications').values()].filter(({ userId }) => userId === caller.id);
    return newestPage(own, { from, size: limit });
  },
  'GET /notifications/:id': ({ params, caller }) => {
    const notification = records('notifications').get(params.id);
    if (notification?.userId !== caller.id) throw notFound();
    return notification;
  },
} satisfies Handlers;
