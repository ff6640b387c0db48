import type { DownloadOptions, PackageOrigins } from '@/platform/PackageOrigins';
import { updatePackages } from '@/platform/updatePackages';
import { whenInFront } from '@/platform/whenInFront';

import { downloadUpdate } from './downloadUpdate';

/** Other apps of the same publisher have the same keys. */
function isThisApp({ file, app }: PackageOrigins): boolean {
  const [found, own] = [file, app].map(({ certificates }) => [...certificates].sort().join());
  return file.name === app.name && own !== '' && found === own;
}

/**
 * Downloads a newer version of this app and opens the phone's installer with it. Nothing says who
 * made the package but the package itself, so the phone reads it first. What the installer was
 * opened with stays: whoever comes back from it without the new version needs it again.
 */
export async function installUpdate(url: string, options: DownloadOptions): Promise<void> {
  const address = await downloadUpdate(url, options);
  try {
    if (!isThisApp(await updatePackages.inspect(address))) {
      throw new Error('The package is not a version of this app');
    }
  } catch (error) {
    updatePackages.drop(address);
    throw error;
  }
  // Android opens nothing for an app in the background, and says nothing of it.
  await whenInFront();
  if (options.signal.aborted) throw new Error('The person has closed the download');
  await updatePackages.install(address);
}
