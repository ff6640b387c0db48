import { builtApp, bundledApp, forwardSockets } from './appSource';
import { plant } from './seed/plant';
import { listen } from './server';

/** Starts the service: `tsx service/main.ts [--port 8080] [--app dist | --bundler 8081]`. */
const options = Object.fromEntries(
  process.argv.slice(2).flatMap((word, index, words) => {
    return word.startsWith('--') ? [[word.slice(2), words[index + 1]]] : [];
  }),
) as { port?: string; app?: string; bundler?: string };

const appSource = options.bundler
  ? bundledApp(Number(options.bundler))
  : builtApp(options.app ?? 'dist');

plant('demo');

try {
  const { server, port } = await listen(appSource, Number(options.port ?? 8080));
  if (options.bundler) forwardSockets(server, Number(options.bundler));
  console.log(`ready http://localhost:${port}`);
} catch (error) {
  const taken = (error as { code?: string }).code === 'EADDRINUSE';
  console.error(
    taken
      ? `Port ${options.port} is taken. Choose another: PORT=8081 npm start`
      : `The service could not start: ${String(error)}`,
  );
  process.exit(1);
}
