import { type HttpBindings, serve } from '@hono/node-server';
import { Hono, type Context } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { etag } from 'hono/etag';
import type { Server } from 'node:http';

import type { AppSource } from './appSource';
import { cdn } from './cdn';
import { now } from './clock';
import { control } from './control';
import { holdBack, takeFault } from './faults';
import { enter } from './journal';
import { attachLive, type Upgrade } from './live';
import { asPageSentIt } from './requests/pageAddress';
import { Refusal } from './requests/Refusal';
import { answerRest, isSignedCall, restRoutes } from './requests/rest';
import { sdk } from './sdk';
import { uploads } from './uploads';

type Environment = { Bindings: HttpBindings };

const KILOBYTE = 1024;
const MEGABYTE = 1024 * KILOBYTE;

const limited = (maxSize: number) =>
  bodyLimit({
    maxSize,
    onError(context) {
      // The rest of the body is still on its way, and would be read as the next request.
      context.header('Connection', 'close');
      throw new Refusal(413, 'TOO_LARGE');
    },
  });
const pictureLimit = limited(10 * MEGABYTE);
const textLimit = limited(MEGABYTE);
/** The service keeps the last calls of the SDK, and anybody can send them. */
const callLimit = limited(8 * KILOBYTE);

function limitFor(path: string) {
  if (path.startsWith('/uploads/')) return pictureLimit;
  return path.startsWith('/_sdk/') ? callLimit : textLimit;
}

/** Only texts are recorded, not pictures. */
const isText = (type = '') => /json|text/.test(type);

/** Requests for the files of the app itself. Faults don't apply to them. */
const isPage = ({ req }: Context) =>
  req.header('accept')?.includes('text/html') || /^\/(_expo|assets|fonts)\//.test(req.path);

/** Records each request, and applies the faults that a scenario has prepared. */
async function observe(context: Context<Environment>, next: () => Promise<void>) {
  const { method, path: pathname } = context.req;
  if (method === 'OPTIONS' || isControl(context) || isPage(context)) return next();

  const text = isText(context.req.header('content-type')) ? await context.req.text() : '';
  const entry = enter({
    method,
    path: pathname,
    query: context.req.query(),
    headers: context.req.header(),
    // Anybody can send requests without a signature, and could fill the memory.
    body: isSignedCall(context, text) ? readable(text) : undefined,
  });
  const fault = takeFault(method, pathname);
  const goesOn = !fault?.delayMs || (await holdBack(fault.delayMs));
  if (!goesOn || fault?.cut === 'before') return hangUp(context);
  if (fault?.status) {
    entry.status = fault.status;
    const body = fault.body ?? { message: fault.message ?? 'SCRIPTED_FAULT' };
    const answer = typeof body === 'string' ? body : JSON.stringify(body);
    return new Response(answer, {
      status: fault.status,
      headers: { 'Content-Type': 'application/json' },
    });
  }
  await next();
  entry.status = context.res.status;
  if (fault?.cut === 'after') return hangUp(context);
}

function hangUp(context: Context<Environment>) {
  context.env.incoming.socket.destroy();
  return new Response(null);
}

function readable(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

/** Other web pages in a browser on this machine must not read the recorded requests: they contain tokens. */
const isControl = ({ req }: Context) => req.path.startsWith('/_control');

const crossOrigin = cors({
  origin: '*',
  // Clients learn the time of the service from it.
  exposeHeaders: ['date'],
  allowMethods: ['GET', 'POST', 'PUT', 'DELETE'],
  allowHeaders: [
    'authorization',
    'content-type',
    'x-amz-date',
    'x-amz-content-sha256',
    'x-auth-token',
  ],
});

export function createApp(appSource: AppSource) {
  const app = new Hono<Environment>();
  app.onError((error, context) => {
    if (error instanceof Refusal) {
      const { message, status } = error;
      return message ? context.json({ message }, status) : context.body(null, status);
    }
    // The address has an invalid escape, such as "%E0%A4%A", or the body isn't JSON.
    if (error instanceof URIError || error instanceof SyntaxError) {
      return context.json({ message: 'BAD_REQUEST' }, 400);
    }
    console.error(error);
    return context.json({ message: 'INTERNAL_ERROR' }, 500);
  });
  app.use((context, next) => {
    context.req.raw = asPageSentIt(context.req.raw);
    return next();
  });
  app.use((context, next) => (isControl(context) ? next() : crossOrigin(context, next)));
  app.use(async (context, next) => {
    await next();
    context.header('date', new Date(now()).toUTCString());
  });
  // These limits must come before anything that reads the body.
  app.use((context, next) => limitFor(context.req.path)(context, next));
  app.use(observe);
  app.route('/_control', control);
  app.route('/_sdk', sdk);
  app.route('/', cdn);
  app.route('/uploads', uploads);
  for (const { route, method, path, handler } of restRoutes) {
    app.on(method, path, etag(), (context) => answerRest(context, route, handler));
  }
  // Makes the scripts of the app four times smaller.
  app.all('*', compress(), async (context) => {
    const answer = context.req.method === 'GET' ? await appSource(context.req.raw) : undefined;
    if (!answer) return context.json({ message: 'NOT_FOUND' }, 404);
    // With `npm run dev`, this is the source code, and other web pages must not read it.
    context.header('Access-Control-Allow-Origin', undefined);
    return answer;
  });
  return app;
}

/** Starts the service. With the port 0 it takes any free one, and returns its number. */
export function listen(appSource: AppSource, port: number, otherSockets?: Upgrade) {
  return new Promise<{ server: Server; port: number }>((resolve, reject) => {
    const server = serve({ fetch: createApp(appSource).fetch, port }, (address) => {
      resolve({ server, port: address.port });
    }) as Server;
    server.on('error', reject);
    attachLive(server, otherSockets);
  });
}
