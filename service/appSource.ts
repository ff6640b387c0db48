import type { IncomingMessage } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';

import { fileAnswer } from './files';

/** Gives the files of the app itself: from a build, or from the bundler of `npm run dev`. */
export type AppSource = (request: Request) => Promise<Response | undefined>;

export function builtApp(folder: string): AppSource {
  return async (request) => {
    const name = decodeURIComponent(new URL(request.url).pathname);
    const file = await fileAnswer(folder, name);
    if (file) return file;
    const wantsPage = name === '/' || request.headers.get('accept')?.includes('text/html');
    return wantsPage ? fileAnswer(folder, 'index.html') : undefined;
  };
}

/** Asks the bundler of `npm run dev`. It starts a little later than the service, so this tries again. */
export function bundledApp(port: number): AppSource {
  async function ask(request: Request, tries: number): Promise<Response> {
    const { pathname, search } = new URL(request.url);
    try {
      return await fetch(`http://localhost:${port}${pathname}${search}`, {
        headers: { accept: request.headers.get('accept') ?? '*/*' },
      });
    } catch (error) {
      if (tries === 0) throw error;
      await wait(500);
      return ask(request, tries - 1);
    }
  }
  return async (request) => {
    const answer = await ask(request, 60);
    const type = answer.headers.get('content-type') ?? 'text/plain';
    return new Response(answer.body, { status: answer.status, headers: { 'Content-Type': type } });
  };
}

/** Hot reload uses sockets at the address of the page, so the service forwards them to the bundler. */
export const forwardSockets =
  (port: number) => (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    const bundler = connect(port, 'localhost', () => {
      const headers = request.rawHeaders.flatMap((name, index, all) =>
        index % 2 === 0 ? [`${name}: ${all[index + 1]}`] : [],
      );
      bundler.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      bundler.write(head);
      bundler.pipe(socket).pipe(bundler);
    });
    bundler.on('error', () => socket.destroy());
    socket.on('close', () => bundler.destroy());
  };
