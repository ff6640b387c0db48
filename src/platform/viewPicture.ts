import type { ViewInstance } from 'react-native';

/** A picture of a view, also of what is scrolled out of sight. */
export const viewPicture = {
  /** Loads what `draw` needs, so that the press for it is answered sooner. */
  prepare() {},

  /** Answers the address of a PNG file. The view needs `collapsable={false}`. */
  async draw(view: ViewInstance): Promise<string> {
    const { captureRef } = await import('react-native-view-shot');
    return captureRef(view, { format: 'png', quality: 0.8 });
  },
};
