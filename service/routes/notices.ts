import { records } from '../records';
import type { Handlers } from '../requests/handlers';
import { newestPage } from '../requests/newestPage';
import { notFound } from '../requests/Refusal';
import { inLanguage } from '../wording';

export const noticeRoutes = {
  'GET /notices': ({ query: { from, limit }, language }) =>
    newestPage(records('notices').values(), { from, size: limit }).map((notice) =>
      inLanguage(language, notice),
    ),
  'GET /notices/:id': ({ params, language }) => {
    const notice = records('notices').get(params.id);
    if (!notice) throw notFound();
    return inLanguage(language, notice);
  },
} satisfies Handlers;
