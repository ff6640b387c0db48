/** A picture on this device. */
export interface PickedImage {
  /** Shown as it is, and uploaded from there. */
  path: string;
  mime: string;
  width: number;
  height: number;
}
