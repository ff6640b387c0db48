import { Hono } from 'hono';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';

import { fileAnswer } from './files';
import { notFound } from './requests/Refusal';
import { serviceSettings } from './settings';

const folder = path.join(import.meta.dirname, 'static');

/** Without a size of its own, a browser paints only the corner of a drawing into a captured picture. */
const sized = (drawing: string) =>
  drawing.replace(/^<svg [^>]*viewBox="0 0 ([\d.]+) ([\d.]+)"/, '$& width="$1" height="$2"');

/** A drawing may have its words in several languages. Only those in the reader's stay in it. */
const worded = (drawing: string, language?: string) =>
  drawing.replace(/<g lang="(\w+)">.*<\/g>\n/g, (words, code) => (code === language ? words : ''));

/** Drawings are kept as SVG, whatever ending a client asks for. */
async function file(name: string, language?: string): Promise<Response> {
  const drawn = name.replace(/\.png$/, '.svg');
  const answer = (await fileAnswer(folder, name)) ?? (await fileAnswer(folder, drawn));
  if (!answer) throw notFound();
  if (answer.headers.get('content-type') !== 'image/svg+xml') return answer;
  return new Response(worded(sized(await answer.text()), language), answer);
}

const PACKAGE_PARTS = 25;
const PART_SIZE = 40_000;

/** Stands for a newer version of the app. It takes a second, so that its progress can be seen. */
function appPackage(): Response {
  let sent = 0;
  const parts = new ReadableStream<Uint8Array>({
    async pull(controller) {
      await setTimeout(40);
      controller.enqueue(new Uint8Array(PART_SIZE));
      sent += 1;
      if (sent === PACKAGE_PARTS) controller.close();
    },
  });
  return new Response(parts, {
    headers: {
      'Content-Type': 'application/vnd.android.package-archive',
      'Content-Length': String(PACKAGE_PARTS * PART_SIZE),
    },
  });
}

/** What the real service leaves to others: static files, flags of an object store, web pages. */
export const cdn = new Hono()
  .get('/static/api_config.json', (context) => {
    if (serviceSettings.apiConfig === null) throw notFound();
    const { host } = new URL(context.req.url);
    return context.json(serviceSettings.apiConfig ?? { apiHost: host });
  })
  .get('/static/app_version.json', (context) => context.json(serviceSettings.appVersion))
  .get('/static/vantle.apk', appPackage)
  .get('/static/*', ({ req }) =>
    file(decodeURIComponent(req.path.replace('/static/', '')), req.query('language')),
  )
  // The store's objects have slashes in their names, which arrive encoded as one segment.
  .get('/flags/o/:object', ({ req }) =>
    file(`images/languageIcons/${path.basename(req.param('object'))}`),
  )
  .get('/:folder{pages|agreement|articles}/:page', ({ req }) =>
    file(`${req.param('folder')}/${req.param('page').replace(/(\.html)?$/, '.html')}`),
  );
