// The commands of the project share this file. It runs before the packages are installed, so it uses only
// Node itself, which may be an old one. The newer Node for everything else comes with the packages.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { cp, mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { binary, end, endOnSignals, finished, root, run } from './processes.mjs';

export class Problem extends Error {}

/**
 * Installs the packages if necessary, runs a command, and ends with the exit code that it returns. A
 * `Problem` is an error that the person can solve. They read only its sentence, without a stack.
 */
export async function main(command) {
  endOnSignals();
  let code = 1;
  try {
    await install();
    code = await command();
  } catch (error) {
    console.error(error instanceof Problem ? error.message : error);
  }
  await end(code);
}

const hashOf = (texts) => {
  const hash = createHash('sha256');
  texts.forEach((text) => hash.update(text));
  return hash.digest('hex');
};

const readOrNothing = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');

const { engines } = JSON.parse(readFileSync(path.join(root, 'package.json'), 'utf8'));
const oldestNode = engines.node.replace('>=', '');
const isNewEnough = (version) => version.localeCompare(oldestNode, 'en', { numeric: true }) >= 0;

/** The version of the Node that runs everything else. */
async function nodeVersion() {
  const { output } = await finished(
    run('node', ['--print', 'process.versions.node'], { stdio: 'pipe' }),
  );
  return output.trim();
}

async function install() {
  const stamp = path.join(root, 'node_modules/.installed');
  const patches = [...filesBelow(path.join(root, 'patches'))];
  const wanted = hashOf(
    [path.join(root, 'package-lock.json'), ...patches].map((file) => readFileSync(file)),
  );
  // npm before 11.6 removes the project's Node when somebody adds a package.
  if (readOrNothing(stamp) === wanted && isNewEnough(await nodeVersion())) return;
  await installPackages();
  // There is a Node for Linux only, and npm doesn't say if it could not fetch it.
  const found = await nodeVersion();
  if (!isNewEnough(found)) {
    throw new Problem(
      `Node ${oldestNode} or newer is needed; this is ${found}. On Linux the project brings its own: try again.`,
    );
  }
  writeFileSync(stamp, wanted);
}

async function installPackages() {
  console.log('Installing packages …');
  const { code, output } = await finished(
    run('npm', ['ci', '--no-progress', '--loglevel=error'], {
      stdio: 'pipe',
      // With any other signal, npm first undoes what it has done, even if the next start is already
      // installing.
      endBy: 'SIGKILL',
    }),
  );
  // Without a network, npm 10 reports success. It writes this file only when everything is installed.
  const isWhole = existsSync(path.join(root, 'node_modules/.package-lock.json'));
  if (code === 0 && isWhole) return;
  console.error(output);
  const ping = await finished(run('npm', ['ping', '--fetch-retries=0'], { stdio: 'pipe' }));
  throw new Problem(
    ping.code === 0
      ? 'The packages could not be installed. The reason is above.'
      : 'The packages could not be fetched. Is this machine connected to the internet?',
  );
}

/**
 * The pieces lack some letters of European languages and Vietnamese. For those, browsers load the whole
 * font.
 */
const wholeFont = `@font-face {
  font-family: 'Pretendard';
  font-weight: 45 920;
  font-display: swap;
  src: url(/fonts/PretendardVariable.woff2) format('woff2-variations');
  unicode-range: U+c0-24f, U+400-52f, U+1e00-1eff, U+2018-201e;
}
`;

/** Splits the font into 92 pieces, so that a browser loads only the letters that it shows. */
export async function prepareFonts() {
  const source = path.join(root, 'node_modules/pretendard/dist/web/variable');
  const target = path.join(root, 'public/fonts');
  if (!existsSync(path.join(target, 'PretendardVariable.woff2'))) {
    await mkdir(target, { recursive: true });
    await cp(path.join(source, 'woff2-dynamic-subset'), target, { recursive: true });
    await cp(path.join(source, 'woff2'), target, { recursive: true });
  }
  const css = await readFile(path.join(source, 'pretendardvariable-dynamic-subset.css'), 'utf8');
  const pieces = css
    .replaceAll('Pretendard Variable', 'Pretendard')
    .replaceAll('./woff2-dynamic-subset/', '/fonts/');
  // If two font faces contain the same letter, browsers use the later one.
  await writeFile(path.join(target, 'pretendard.css'), wholeFont + pieces);
}

function* filesBelow(entry) {
  if (!existsSync(entry)) return;
  if (statSync(entry).isFile()) yield entry;
  else for (const name of readdirSync(entry).sort()) yield* filesBelow(path.join(entry, name));
}

const bundled = [
  'src',
  'public',
  'patches',
  'index.ts',
  'app.config.ts',
  'package.json',
  'babel.config.js',
  'metro.config.js',
];

/** The built client, which `npm start`, `npm test` and `npm run bench` share. */
export const clientFolder = path.join(root, 'dist');

/** Builds the client for the browser, unless the folder already has a build of the same files. */
export async function buildForBrowser() {
  await prepareFonts();
  const stamp = path.join(clientFolder, '.built');
  const dotenv = process.env.EXPO_NO_DOTENV ? [] : ['.env', '.env.local'];
  const settings = Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort();
  const wanted = hashOf([
    JSON.stringify(settings),
    readFileSync(path.join(root, 'package-lock.json')),
    ...[...bundled, ...dotenv].flatMap((entry) =>
      [...filesBelow(path.join(root, entry))].flatMap((file) => [file, readFileSync(file)]),
    ),
  ]);
  if (readOrNothing(stamp) === wanted) return { code: 0, output: '' };
  console.log('Building the client …');
  const result = await finished(
    run(binary('expo'), ['export', '--platform', 'web', '--source-maps'], {
      stdio: 'pipe',
      env: { CI: '1' },
    }),
  );
  if (result.code === 0) writeFileSync(stamp, wanted);
  return result;
}

export async function builtClient() {
  const { code, output } = await buildForBrowser();
  if (code === 0) return clientFolder;
  console.error(output);
  throw new Problem('The client could not be built. The reason is above.');
}

/** `chromium-headless-shell` comes first: it has no windows, and needs only half of the processor time. */
const browsers = [
  process.env.CHROMIUM_PATH,
  '/usr/bin/chromium-headless-shell',
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
];
const findBrowser = () => browsers.find((place) => place && existsSync(place));

const installBrowser = [
  'apt-get update',
  'apt-get install -y fonts-noto-cjk',
  // Older systems have only the complete browser.
  '(apt-get install -y chromium-headless-shell || apt-get install -y chromium)',
].join(' && ');

export async function findChromium() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    throw new Problem('Chromium is needed for the scenarios: install it, or set CHROMIUM_PATH.');
  }
  console.log('Installing Chromium …');
  const { output } = await finished(run('sh', ['-c', installBrowser], { stdio: 'pipe' }));
  const installed = findBrowser();
  if (!installed) throw new Problem(`Chromium could not be installed:\n${output.slice(-2000)}`);
  return installed;
}
