/** A picture on this device. */
export type PickedImage = {
  /** Shown as it is, and uploaded from there. */
  path: string;
  mime: string;
  width: number;
  height: number;
};
