import { existsSync, readdirSync, rmSync } from 'node:fs';
import { cp, mkdir, mkdtemp, readFile, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { binary, finished, root, run } from './processes.mjs';
import { buildForBrowser, clientFolder, findChromium, main } from './project.mjs';

/**
 * `npm test` checks everything that must work before a change lands. Its temporary files are in a folder
 * with a new name, so that people can test several copies of the project at once.
 */
const totals = { passed: 0, failed: 0 };

// With the settings of a release in `.env`, the scenarios would use the real service.
process.env.EXPO_NO_DOTENV = '1';

async function step(name, work) {
  const start = Date.now();
  const { code, output } = await work();
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (code !== 0) console.log(output);
  return code === 0;
}

const piped = (command, args, env = {}) => finished(run(command, args, { stdio: 'pipe', env }));

/** The report names the browser, since scenarios may behave differently in another one. */
async function nameBrowser(chromium) {
  const { output } = await piped(chromium, ['--version']);
  console.log(`The browser is ${chromium}, version ${output.match(/\d+(\.\d+)+/)?.[0]}`);
}

/** A step without tests. If it fails, it counts as one failed test. */
async function check(name, work) {
  const isFine = await step(name, work);
  if (!isFine) totals.failed += 1;
  return isFine;
}

/** A step with tests, which are counted from the report of their runner. Without a report it has failed. */
async function counted(name, report, work, count) {
  const isFine = await step(name, work);
  const { passed, failed } = existsSync(report)
    ? count(JSON.parse(await readFile(report, 'utf8')))
    : { passed: 0, failed: 1 };
  totals.passed += passed;
  totals.failed += isFine ? failed : Math.max(failed, 1);
}

const script = (name) => () => piped('npm', ['run', '--silent', name]);

async function unitTests(folder) {
  const report = path.join(folder, 'unit.json');
  await counted(
    'unit and component tests',
    report,
    () =>
      piped(binary('jest'), [
        ...['--ci', '--reporters=summary', '--maxWorkers=25%'],
        ...['--json', `--outputFile=${report}`],
      ]),
    ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
      passed: numPassedTests,
      failed: numFailedTests + numRuntimeErrorTestSuites,
    }),
  );
}

async function androidBundle(folder) {
  const target = path.join(folder, 'android');
  const result = await piped(
    binary('expo'),
    ['export', '--platform', 'android', '--output-dir', target],
    { CI: '1' },
  );
  if (result.code !== 0) return result;
  const bundles = path.join(target, '_expo/static/js/android');
  const hasBytecode = readdirSync(bundles).some((name) => name.endsWith('.hbc'));
  return hasBytecode ? result : { code: 1, output: 'The bundle holds no Hermes bytecode.' };
}

/** The settings of a release. This step doesn't read the key, so its values don't matter. */
const release = {
  EXPO_PUBLIC_FLAVOUR: 'production',
  ANDROID_KEYSTORE_FILE: 'release.jks',
  ANDROID_KEYSTORE_PASSWORD: 'secret',
  ANDROID_KEY_ALIAS: 'vantle',
  ANDROID_KEY_PASSWORD: 'secret',
};

/** Expo writes the Android project into the folder of the app. So this uses a copy of that folder. */
async function androidProject(folder) {
  const copy = path.join(folder, 'project');
  await mkdir(copy);
  for (const name of ['package.json', 'app.config.ts', 'assets', 'index.ts', 'tsconfig.json']) {
    await cp(path.join(root, name), path.join(copy, name), { recursive: true });
  }
  await symlink(path.join(root, 'node_modules'), path.join(copy, 'node_modules'));
  const result = await finished(
    run(binary('expo'), ['prebuild', '--platform', 'android', '--no-install'], {
      cwd: copy,
      stdio: 'pipe',
      // Expo unpacks a template into this folder, and never deletes it.
      env: { CI: '1', TMPDIR: folder, ...release },
    }),
  );
  const isThere = existsSync(path.join(copy, 'android/app/build.gradle'));
  // If Expo asks for something, such as a missing package, its exit code is still 0.
  const isAsking = /^» /m.test(stripVTControlCharacters(result.output));
  return isThere && !isAsking ? result : { code: 1, output: result.output };
}

/** The scenarios of a file that have failed once and then passed. */
const unsureScenarios = ({ file, specs = [], suites = [] }) => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ title }) => `${file}: ${title}`),
  ...suites.flatMap(unsureScenarios),
];

async function scenarios(folder, chromium) {
  const report = path.join(folder, 'scenarios.json');
  await counted(
    'scenarios in a browser',
    report,
    () =>
      finished(
        run(binary('playwright'), ['test'], {
          stdio: 'pipe',
          env: {
            CHROMIUM_PATH: chromium,
            E2E_APP: clientFolder,
            PLAYWRIGHT_JSON_OUTPUT_NAME: report,
          },
          // Only after this signal, Playwright ends its browsers and deletes their files.
          endBy: 'SIGINT',
        }),
      ),
    ({ stats, suites }) => {
      const unsure = suites.flatMap(unsureScenarios);
      if (unsure.length > 0) console.log(`Passed at the second try:\n  ${unsure.join('\n  ')}`);
      return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
    },
  );
}

/** Only two run at once, since they take processor time from the scenarios, which could time out. */
async function otherChecks(folder, build) {
  async function codeAndAndroid() {
    await check('lint and import rules', script('lint'));
    await build;
    await check('Android bundle', () => androidBundle(folder));
    await check('Android project', () => androidProject(folder));
  }
  async function typesAndTests() {
    await check('types', script('types'));
    await unitTests(folder);
  }
  await Promise.all([codeAndAndroid(), typesAndTests()]);
}

await main(async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'vantle-test-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const build = check('browser build', buildForBrowser);
  const others = otherChecks(folder, build);
  const [isBuilt, chromium] = await Promise.all([build, findChromium()]);
  // The scenarios take the longest, so they wait only for their build.
  await nameBrowser(chromium);
  if (isBuilt) await scenarios(folder, chromium);
  await others;
  console.log(`tests: ${totals.passed} passed, ${totals.failed} failed`);
  return totals.failed > 0 || totals.passed === 0 ? 1 : 0;
});
