import { createSocket } from 'node:dgram';
import { once } from 'node:events';

import { builtApp, bundledApp, forwardSockets } from './appSource';
import { plant } from './seed/plant';
import { listen } from './server';

/** Starts the service: `tsx service/main.ts [--port 8080] [--app dist | --bundler 8081]`. */
const options = Object.fromEntries(
  process.argv.slice(2).flatMap((word, index, words) => {
    return word.startsWith('--') ? [[word.slice(2), words[index + 1]]] : [];
  }),
) as { port?: string; app?: string; bundler?: string };

const bundler = options.bundler && Number(options.bundler);
const appSource = bundler ? bundledApp(bundler) : builtApp(options.app ?? 'dist');
const otherSockets = bundler ? forwardSockets(bundler) : undefined;

/**
 * The address of this machine in its network. A machine may have several, some of them only for
 * containers. This finds the one that it uses for the internet, but sends nothing there.
 */
async function networkAddress(): Promise<string> {
  const socket = createSocket('udp4');
  try {
    socket.connect(9, '203.0.113.1');
    await once(socket, 'connect');
    return socket.address().address;
  } finally {
    socket.close();
  }
}

plant('demo');

async function start() {
  const { port } = await listen(appSource, Number(options.port ?? 8080), otherSockets);
  console.log(`ready http://localhost:${port}`);
  const address = await networkAddress().catch(() => undefined);
  if (address) console.log(`For other devices in this network: http://${address}:${port}`);
}

start().catch((error: unknown) => {
  console.error(`The service could not start: ${String(error)}`);
  process.exit(1);
});
