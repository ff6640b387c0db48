import { requireNativeModule } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';

import type { DownloadOptions, PackageOrigins } from './PackageOrigins';

/** `modules/apk-installer` */
type ApkInstaller = {
  inspectPackage: (address: string) => Promise<PackageOrigins>;
  installApk: (address: string) => Promise<void>;
};

/** Other builds may lack it, and only an update needs it. */
const installer = () => requireNativeModule<ApkInstaller>('ApkInstaller');

const DAY = 24 * 60 * 60 * 1000;

/** Of the app alone. `modules/apk-installer` shows the phone's installer this folder only. */
const folder = () => new Directory(Paths.document, 'updates');

function dropOldPackages() {
  for (const file of folder().list()) {
    const isPackage = file instanceof File && file.name.endsWith('.apk');
    if (isPackage && Date.now() - (file.modificationTime ?? 0) > DAY) drop(file.uri);
  }
}

/** A file that stays is tried again before the next download. */
function drop(address: string) {
  try {
    new File(address).delete();
  } catch (error) {
    console.warn('[Update]', error);
  }
}

/** Packages of newer versions of this app, by their address on the phone. */
export const updatePackages = {
  /** Resolves when the package is whole; otherwise nothing of it is left. */
  async download(url: string, { signal, onProgress }: DownloadOptions): Promise<string> {
    folder().create({ idempotent: true, intermediates: true });
    dropOldPackages();
    const file = new File(folder(), `app_${Date.now()}.apk`);
    try {
      await File.downloadFileAsync(url, file, {
        signal,
        onProgress({ bytesWritten, totalBytes }) {
          if (totalBytes > 0) onProgress(bytesWritten / totalBytes);
        },
      });
      return file.uri;
    } catch (error) {
      if (file.exists) drop(file.uri);
      throw error;
    }
  },

  inspect: (address: string) => installer().inspectPackage(address),

  /** Resolves when the phone's installer has opened. */
  install: (address: string) => installer().installApk(address),

  drop,
};
