import { Directory, File, Paths } from 'expo-file-system';
import type { ViewInstance } from 'react-native';

const folder = () => new Directory(Paths.cache, 'view-pictures');

/** A picture of a view, also of what is scrolled out of sight. */
export const viewPicture = {
  /** Loads what `draw` needs, so that the press for it is answered sooner. */
  prepare() {},

  /**
   * Answers the address of a PNG file, which stays until the next one is drawn: whoever gets it may read
   * it late. The view needs `collapsable={false}`.
   */
  async draw(view: ViewInstance): Promise<string> {
    const { captureRef } = await import('react-native-view-shot');
    const picture = new File(await captureRef(view, { format: 'png', quality: 0.8 }));
    viewPicture.clear();
    folder().create();
    // The library may have put it where other apps can read it.
    await picture.move(folder());
    return picture.uri;
  },

  clear() {
    if (folder().exists) folder().delete();
  },
};
