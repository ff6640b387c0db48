import { type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';

import type { CropArea, Size } from './cropArea';
import type { PickedImage } from './PickedImage';

type Crop = {
  /** Quarter turns to the right, made before the area is cut out. */
  turns: number;
  area: CropArea;
  /** A larger result is made smaller. */
  mostSize: Size;
  /** 1 loses nothing. */
  quality: number;
};

const mayBeTransparent = (mime: string) => /png|webp|gif|svg/.test(mime);

/** `work` holds the picture of this type. */
export async function cropImage(
  work: ImageManipulatorContext,
  mime: string,
  { turns, area, mostSize, quality }: Crop,
): Promise<PickedImage> {
  work.reset();
  if (turns) work.rotate(90 * turns);
  work.crop({
    originX: Math.floor(area.x),
    originY: Math.floor(area.y),
    width: Math.floor(area.width),
    height: Math.floor(area.height),
  });
  if (area.width > mostSize.width) work.resize(mostSize);
  const result = await work.renderAsync();
  const format = mayBeTransparent(mime) ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri, width, height } = await result.saveAsync({ format, compress: quality });
  return { path: uri, mime: `image/${format}`, width, height };
}
