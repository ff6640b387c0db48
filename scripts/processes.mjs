import { spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

export const binary = (name) => path.join(root, 'node_modules/.bin', name);

/** Whoever starts a command without npm gets the project's Node as well. */
const searchPath = [path.join(root, 'node_modules/.bin'), process.env.PATH].join(path.delimiter);

/** What runs, with the signal that ends it. */
const children = new Map();

/** Runs a command of the project. If it still runs when this process ends, `endBy` ends it. */
export function run(command, args, { endBy = 'SIGTERM', ...options } = {}) {
  const child = spawn(command, args, {
    cwd: root,
    stdio: 'inherit',
    ...options,
    env: {
      ...process.env,
      PATH: searchPath,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      ...options.env,
    },
  });
  const hasStarted = child.pid !== undefined;
  if (hasStarted) children.set(child, endBy);
  child.on('exit', () => children.delete(child));
  return child;
}

let isEnding = false;

/**
 * Waits for the end of a command; gives its exit code and, when piped, all that it printed. Nobody
 * goes on after commands that were ended by `end`.
 */
export function finished(child) {
  return new Promise((resolve, reject) => {
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code) => {
      if (!isEnding) resolve({ code: code ?? 1, output });
    });
  });
}

/** Ends this process after all that it runs, so that nobody holds a port or writes a file after it. */
export async function end(code) {
  if (isEnding) return;
  isEnding = true;
  await Promise.all(
    [...children].map(([child, signal]) => {
      child.kill(signal);
      return once(child, 'exit');
    }),
  );
  process.exit(code);
}

/** Only for our own commands: Playwright, which builds by `run` too, ends what it has started itself. */
export function endOnSignals() {
  process.on('SIGINT', () => end(130));
  process.on('SIGTERM', () => end(143));
  process.on('SIGHUP', () => end(143));

  // npm hands no signal on: when it is ended, what it started would live on and hold the port.
  const parent = process.ppid;
  setInterval(() => {
    if (process.ppid !== parent) void end(0);
  }, 500).unref();
}
