import { growingPause } from '@/api/client/growingPause';
import { after } from '@/platform/after';
import { frontTime } from '@/platform/frontTime';
import { NoSpace } from '@/platform/NoSpace';
import type { DownloadOptions } from '@/platform/PackageOrigins';
import { updatePackages } from '@/platform/updatePackages';

/** How long nothing may come. A single attempt takes a minute to find that its line is dead. */
const PATIENCE = 90_000;

/** Longer than the second after which OkHttp leaves a connection that is dead. */
const FIRST_PAUSE = 3_000;
const LONGEST_PAUSE = 6_000;

/**
 * Downloads a package, also over a line that breaks off again and again: it goes on as long as
 * something comes. If nothing comes from the start, it fails at once. What is there stays for the
 * next call.
 */
export async function downloadUpdate(
  url: string,
  { signal, onProgress }: DownloadOptions,
): Promise<string> {
  let furthest: number | undefined;
  let end = -Infinity;
  const watched = {
    signal,
    onProgress(share: number) {
      // What comes a second time, from a server that can only begin anew, would never end.
      if (furthest !== undefined && share > furthest) end = frontTime() + PATIENCE;
      furthest = Math.max(share, furthest ?? 0);
      onProgress(share);
    },
  };
  // Not every download says that it was stopped.
  const stopped = new Promise<never>((_, reject) => {
    const stop = () => reject(new Error('The person has closed the download'));
    signal.addEventListener('abort', stop, { once: true });
  });
  for (let failures = 0; ; failures += 1) {
    try {
      return await Promise.race([updatePackages.download(url, watched), stopped]);
    } catch (error) {
      if (signal.aborted || error instanceof NoSpace || frontTime() >= end) throw error;
      const pause = growingPause(failures, FIRST_PAUSE, LONGEST_PAUSE);
      await Promise.race([new Promise<void>((goOn) => after(pause, goOn)), stopped]);
    }
  }
}
