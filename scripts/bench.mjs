import path from 'node:path';

import {
  binary,
  buildForBrowser,
  checkNode,
  findChromium,
  finished,
  install,
  main,
  Problem,
  root,
  run,
} from './project.mjs';

/** `npm run bench`: how fast the built client is on a slow phone, as one table. Judges nothing. */
await main(async () => {
  checkNode();
  await install();
  const app = path.join(root, 'dist');
  const { code, output } = await buildForBrowser(app);
  if (code !== 0) {
    console.error(output);
    throw new Problem('The client could not be built; the reason stands above.');
  }
  const measuring = run(binary('tsx'), ['e2e/bench/main.ts'], {
    env: { E2E_APP: app, CHROMIUM_PATH: await findChromium() },
  });
  process.exit((await finished(measuring)).code);
});
