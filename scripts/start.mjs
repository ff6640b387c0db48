import { once } from 'node:events';
import { createServer } from 'node:net';
import path from 'node:path';

import { binary, finished, root, run } from './processes.mjs';
import { builtClient, main, prepareFonts, Problem } from './project.mjs';

/** `npm start` runs the built client and its service. `npm run dev` does the same, with hot reload. */
const port = process.env.PORT ?? '8080';
const bundlerPort = String(Number(port) + 1);

/** If a port is taken, Expo asks for another one, and `tsx watch` waits for a change of the code. */
async function checkPort(wanted) {
  const server = createServer().listen(wanted);
  await once(server, 'listening').catch(({ code, message }) => {
    throw new Problem(
      code === 'EADDRINUSE'
        ? `Port ${wanted} is taken. Choose another one: PORT=${Number(wanted) + 1}`
        : `Port ${wanted} can't be used: ${message}`,
    );
  });
  await once(server.close(), 'close');
}

/** `expo run:android` has started this project's bundler already. It serves browsers, too. */
async function isBundling() {
  const signal = AbortSignal.timeout(5_000);
  const status = await fetch(`http://localhost:${bundlerPort}/status`, { signal }).catch(() => {});
  return status?.headers.get('X-React-Native-Project-Root') === encodeURI(path.resolve(root));
}

async function startBuilt() {
  const app = await builtClient();
  return [run(binary('tsx'), ['service/main.ts', '--port', port, '--app', app])];
}

async function startBundler() {
  await checkPort(bundlerPort);
  return run(binary('expo'), ['start', '--port', bundlerPort], {
    stdio: ['ignore', 'inherit', 'inherit'],
  });
}

async function startWatching() {
  await prepareFonts();
  const bundler = (await isBundling()) ? [] : [await startBundler()];
  const service = ['watch', 'service/main.ts', '--port', port, '--bundler', bundlerPort];
  return [...bundler, run(binary('tsx'), service)];
}

await main(async () => {
  await checkPort(port);
  const started = await (process.argv.includes('--watch') ? startWatching() : startBuilt());
  return (await Promise.race(started.map(finished))).code;
});
