import { Hono } from 'hono';
import path from 'node:path';

import { fileAnswer } from './files';
import { notFound } from './requests/Refusal';
import { serviceSettings } from './settings';

const folder = path.join(import.meta.dirname, 'static');

/** Drawings are kept as SVG, whatever ending a client asks for. */
async function file(name: string): Promise<Response> {
  const drawn = name.replace(/\.png$/, '.svg');
  const answer = (await fileAnswer(folder, name)) ?? (await fileAnswer(folder, drawn));
  if (!answer) throw notFound();
  return answer;
}

/** What the real service leaves to others: static files, flags of an object store, web pages. */
export const cdn = new Hono()
  .get('/static/api_config.json', (context) => {
    if (serviceSettings.apiConfig === null) throw notFound();
    const { host } = new URL(context.req.url);
    return context.json(serviceSettings.apiConfig ?? { apiHost: host });
  })
  .get('/static/app_version.json', (context) => context.json(serviceSettings.appVersion))
  .get('/static/*', ({ req }) => file(decodeURIComponent(req.path.replace('/static/', ''))))
  // The store's objects have slashes in their names, which arrive encoded as one segment.
  .get('/flags/o/:object', ({ req }) =>
    file(`images/languageIcons/${path.basename(req.param('object'))}`),
  )
  .get('/:folder{pages|agreement|articles}/:page', ({ req }) =>
    file(`${req.param('folder')}/${req.param('page').replace(/(\.html)?$/, '.html')}`),
  );
