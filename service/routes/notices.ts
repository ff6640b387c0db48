import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { newestPage } from '../requests/newestPage';
import { notFound } from '../requests/Refusal';

export const noticeRoutes = {
  'GET /notices': ({ query: { from, limit } }) =>
    newestPage(records('notices').values(), { from, size: limit }),
  'GET /notices/:id': ({ params }) => {
    const notice = records('notices').get(params.id);
    if (!notice) throw notFound();
    return notice;
  },
} satisfies Handlers;
