import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { newestPage } from '../requests/newestPage';
import { notFound } from '../requests/Refusal';
import { inLanguage } from '../wording';

export const notificationRoutes = {
  'GET /notifications': ({ query: { from, limit }, caller, language }) => {
    const own = [...records('notifications').values()].filter(({ userId }) => userId === caller.id);
    return newestPage(own, { from, size: limit }).map((each) => inLanguage(language, each));
  },
  'GET /notifications/:id': ({ params, caller, language }) => {
    const notification = records('notifications').get(params.id);
    if (notification?.userId !== caller.id) throw notFound();
    return inLanguage(language, notification);
  },
} satisfies Handlers;
