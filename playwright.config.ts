import { defineConfig } from '@playwright/test';
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';

import type { Scenario } from './e2e/test';

/** `npm test` says where the built client and its own reports are. */
const workers = Number(process.env.E2E_WORKERS ?? Math.ceil(availableParallelism() / 2));

/** `npm test` says which browser it is. Without it, the same one is taken where Debian puts it. */
const chromium =
  process.env.CHROMIUM_PATH ??
  ['/usr/bin/chromium-headless-shell', '/usr/bin/chromium'].find((place) => existsSync(place));

export default defineConfig<Scenario>({
  // Scenarios that are started by hand would otherwise test the client of the last `npm start`.
  globalSetup: process.env.E2E_APP ? undefined : './scripts/buildForScenarios.mjs',
  testDir: 'e2e',
  testMatch: '**/*.e2e.ts',
  outputDir: process.env.E2E_OUTPUT ?? 'test-results',
  fullyParallel: true,
  workers,
  // On a busy machine a browser can miss its time. `npm test` names what passed only then.
  retries: 1,
  timeout: 45_000,
  expect: { timeout: 10_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['json'], ['dot']] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'ko-KR',
    timezoneId: 'Asia/Shanghai',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: chromium },
  },
  projects: [
    { name: 'usual' },
    // Nobody knows in all details how the real service answers.
    { name: 'hard', grep: /@both-manners/, use: { manner: 'hard' } },
  ],
});
