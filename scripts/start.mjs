import path from 'node:path';

import {
  binary,
  buildForBrowser,
  checkNode,
  finished,
  install,
  main,
  prepareFonts,
  Problem,
  root,
  run,
} from './project.mjs';

/** `npm start`: the built client and its service. `npm run dev`: the same with hot reload. */
const port = process.env.PORT ?? '8080';

async function startBuilt() {
  const folder = path.join(root, 'dist');
  const { code, output } = await buildForBrowser(folder);
  if (code !== 0) {
    console.error(output);
    throw new Problem('The client could not be built; the reason stands above.');
  }
  return run(binary('tsx'), ['service/main.ts', '--port', port, '--app', folder]);
}

async function startWatching() {
  await prepareFonts();
  const bundlerPort = String(Number(port) + 1);
  run(binary('expo'), ['start', '--port', bundlerPort], {
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  return run(binary('tsx'), ['watch', 'service/main.ts', '--port', port, '--bundler', bundlerPort]);
}

await main(async () => {
  checkNode();
  await install();
  const service = await (process.argv.includes('--watch') ? startWatching() : startBuilt());
  const { code } = await finished(service);
  process.exit(code);
});
