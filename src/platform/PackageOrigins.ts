/** Who made an app: its name on the phone, and the fingerprints of the keys that signed it. */
type PackageOrigin = {
  name: string;
  certificates: readonly string[];
};

/** What the phone's package manager reads from a package, and from this app. */
export type PackageOrigins = {
  file: PackageOrigin;
  app: PackageOrigin;
};

export type DownloadOptions = {
  signal: AbortSignal;
  /**
   * From 0 to 1, beginning with what was there before. Once the download runs it is only called if
   * the server says how long the package is.
   */
  onProgress: (share: number) => void;
};
