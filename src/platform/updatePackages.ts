import { requireNativeModule } from 'expo';
import { Directory, DownloadTask, File, Paths } from 'expo-file-system';

import { APP_VERSION } from './appVersion';
import { NoSpace } from './NoSpace';
import type { DownloadOptions, PackageOrigins } from './PackageOrigins';

/** `modules/apk-installer` */
type ApkInstaller = {
  inspectPackage: (address: string) => Promise<PackageOrigins>;
  installApk: (address: string) => Promise<void>;
};

/** Other builds may lack it, and only an update needs it. */
const installer = () => requireNativeModule<ApkInstaller>('ApkInstaller');

/** Bytes that a package leaves free, since what people write has to be stored meanwhile. */
const RESERVE = 20_000_000;

/** Of the app alone. `modules/apk-installer` shows the phone's installer this folder only. */
const folder = () => new Directory(Paths.document, 'updates');

/** Whoever has installed a package needs another one, even if it comes from the same address. */
const fileFor = (url: string) =>
  new File(folder(), `${APP_VERSION}_${url.replace(/\W+/g, '_').slice(-100)}.apk`);

/** How long the packages are, as far as this run of the app has heard. */
const lengths = new Map<string, number>();

/** Loads what a file lacks. */
const complete = (url: string, file: File, { signal, onProgress }: DownloadOptions) =>
  new Promise<unknown>((resolve, reject) => {
    // The last byte is loaded again: servers refuse to go on at the end of a package that is whole.
    const resumeData = String(Math.max(file.size - 1, 0));
    const task = DownloadTask.fromSavable(
      { url, fileUri: file.uri, isDirectory: false, resumeData },
      {
        signal,
        onProgress({ bytesWritten, totalBytes }) {
          // A server that does not say how long the package is must not fill the phone either.
          const isLengthKnown = totalBytes > 0;
          if (isLengthKnown) {
            lengths.set(url, totalBytes);
            onProgress(bytesWritten / totalBytes);
          }
          const rest = isLengthKnown ? totalBytes - bytesWritten : 1;
          if (rest === 0 || rest + RESERVE <= Paths.availableDiskSpace) return;
          // Here, since the task may say nothing once it is cancelled.
          reject(new NoSpace(`${rest} bytes are missing`));
          task.cancel();
        },
      },
    );
    task.resumeAsync().then(resolve, reject);
  });

/** The package on the server ends before the byte that was asked for: it is another one by now. */
const isPastTheEnd = (error: unknown) => error instanceof Error && /HTTP 416/.test(error.message);

/** A file that stays is tried again by the next `keepOnly`. */
function drop(address: string) {
  try {
    new File(address).delete();
  } catch (error) {
    console.warn('[Update]', error);
  }
}

/** Packages of newer versions of this app, by their address on the phone. */
export const updatePackages = {
  /**
   * Resolves when the package is whole. What has come by then stays, and the next call goes on from
   * there. It may never settle once it is stopped.
   */
  async download(url: string, options: DownloadOptions): Promise<string> {
    updatePackages.keepOnly(url);
    folder().create({ idempotent: true, intermediates: true });
    const file = fileFor(url);
    const length = lengths.get(url) ?? Infinity;
    options.onProgress(file.size / length);
    if (file.size === length) return file.uri;
    try {
      await complete(url, file, options);
    } catch (error) {
      if (!isPastTheEnd(error)) throw error;
      drop(file.uri);
      await complete(url, file, options);
    }
    return file.uri;
  },

  /** Drops all packages but what has come from this address. */
  keepOnly(url?: string) {
    if (!folder().exists) return;
    const kept = url && fileFor(url).name;
    for (const { name, uri } of folder().list()) if (name !== kept) drop(uri);
  },

  inspect: (address: string) => installer().inspectPackage(address),

  /** Resolves when the phone's installer has opened. */
  install: (address: string) => installer().installApk(address),

  drop,
};
