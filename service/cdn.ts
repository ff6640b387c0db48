import { Hono } from 'hono';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';

import { fileAnswer } from './files';
import { notFound } from './requests/Refusal';
import { serviceSettings } from './settings';

const folder = path.join(__dirname, 'static');

/**
 * Without a size, a browser paints only a corner of the drawing when the app captures a chat as a picture.
 */
const sized = (drawing: string) =>
  drawing.replace(/^<svg [^>]*viewBox="0 0 ([\d.]+) ([\d.]+)"/, '$& width="$1" height="$2"');

/** A drawing may contain its words in several languages. This keeps only those in the reader's language. */
const worded = (drawing: string, language?: string) =>
  drawing.replace(/<g lang="(\w+)">.*<\/g>\n/g, (words, code) => (code === language ? words : ''));

/** All drawings are SVG files, even if a client asks for a PNG. */
async function file(name: string, language?: string): Promise<Response> {
  const drawn = name.replace(/\.png$/, '.svg');
  const answer = (await fileAnswer(folder, name)) ?? (await fileAnswer(folder, drawn));
  if (!answer) throw notFound();
  if (answer.headers.get('content-type') !== 'image/svg+xml') return answer;
  return new Response(worded(sized(await answer.text()), language), answer);
}

const PACKAGE_PARTS = 25;
const PART_SIZE = 40_000;

/** Plays the package of a newer version of the app. It takes a second, so that people see the progress. */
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

/** Everything that other servers provide for the real service: static files, flags, web pages. */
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
  // The names of the flags contain slashes, which arrive encoded, as one segment of the path.
  .get('/flags/o/:object', ({ req }) =>
    file(`images/languageIcons/${path.basename(req.param('object'))}`),
  )
  .get('/:folder{pages|agreement|articles}/:page', ({ req }) =>
    file(`${req.param('folder')}/${req.param('page').replace(/(\.html)?$/, '.html')}`),
  );
