import { builtApp, bundledApp, forwardSockets } from './appSource';
import { plant } from './seed/plant';
import { listen } from './server';

/** Starts the service: `tsx service/main.ts [--port 8080] [--app dist | --bundler 8081]`. */
const options = Object.fromEntries(
  process.argv.slice(2).flatMap((word, index, words) => {
    return word.startsWith('--') ? [[word.slice(2), words[index + 1]]] : [];
  }),
) as { port?: string; app?: string; bundler?: string };

const wantedPort = Number(options.port ?? 8080);
const bundler = options.bundler && Number(options.bundler);
const appSource = bundler ? bundledApp(bundler) : builtApp(options.app ?? 'dist');
const otherSockets = bundler ? forwardSockets(bundler) : undefined;

plant('demo');

try {
  const { port } = await listen(appSource, wantedPort, otherSockets);
  console.log(`ready http://localhost:${port}`);
} catch (error) {
  const taken = (error as { code?: string }).code === 'EADDRINUSE';
  console.error(
    taken
      ? `Port ${wantedPort} is taken. Choose another: PORT=${wantedPort + 1} npm start`
      : `The service could not start: ${String(error)}`,
  );
  process.exit(1);
}
