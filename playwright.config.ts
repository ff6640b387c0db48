import { defineConfig } from '@playwright/test';
import { availableParallelism } from 'node:os';

import type { Scenario } from './e2e/test';

export default defineConfig<Scenario>({
  globalSetup: './scripts/prepareScenarios.mjs',
  testDir: 'e2e',
  testMatch: '**/*.e2e.ts',
  fullyParallel: true,
  // A worker has a browser and a service, which keep two cores busy. More workers would only wait.
  workers: Math.ceil(availableParallelism() / 2),
  // On a busy machine, a browser may be too slow. `npm test` names the scenarios that have passed only now.
  retries: 1,
  timeout: 45_000,
  expect: { timeout: 10_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['json'], ['dot']] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    timezoneId: 'Asia/Shanghai',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
  },
  projects: [
    { name: 'usual' },
    // We don't know all details of the real service, so these scenarios also run with its hard manner.
    { name: 'hard', grep: /@both-manners/, use: { manner: 'hard' } },
  ],
});
