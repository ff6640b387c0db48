import { useState } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { reportError } from '@/platform/reportError';
import { withinLimit } from '@/platform/withinLimit';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { SystemModal } from '@/ui/dialogs/SystemModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useWithoutWaiting } from '@/ui/taps/useWithoutWaiting';
import { useToast } from '@/ui/toasts/useToast';

import { chooseImages } from '../chooseImages';
import { ImageCropModal } from '../components/ImageCropModal';
import type { PickedImage } from '../PickedImage';
import { useAppPermissions } from './useAppPermissions';

type ImagePickerOptions = {
  /** The person can choose several pictures. These are not cropped. */
  multiple?: boolean;
  /** The person can crop the picture. */
  cropping?: boolean;
  /** The largest width of a cropped picture. Together with the height, it sets the proportions. */
  width?: number;
  height?: number;
  /** The quality of a cropped picture. With 1, nothing is lost. */
  compressImageQuality?: number;
};

type OpenImagePicker = {
  options?: ImagePickerOptions;
  onSelectedImage?: (images: PickedImage[]) => void;
};

const builtIn = {
  multiple: false,
  cropping: false,
  width: 1200,
  height: 1200,
  compressImageQuality: 1,
} satisfies ImagePickerOptions;

/**
 * A browser that has no memory left for a photo may never answer, and the code for this may never
 * arrive.
 */
const LONGEST_WORK = 30_000;

/** One picture after the other, since a phone has no memory for several photos at once. */
async function shrinkImages(images: readonly PickedImage[]): Promise<PickedImage[]> {
  const { shrinkImage } = await import('../shrinkImage');
  const shrunk: PickedImage[] = [];
  for (const image of images) shrunk.push(await shrinkImage(image));
  return shrunk;
}

/** Each kind of phone reports this differently, in the code or in the message. */
const isAccessRefused = (error: unknown) => {
  const { code, message } = (error ?? {}) as { code?: unknown; message?: unknown };
  return /permission/i.test(`${code} ${message}`);
};

/** Lets the person pick pictures. The screen keeps them, and uploads them later. */
export function useImageCropPicker(
  initialImages: readonly PickedImage[] = [],
  defaults: ImagePickerOptions = {},
) {
  const [selectedImages, setSelectedImages] = useState(initialImages);
  const [processing, setProcessing] = useState(false);
  const { requestMediaPermission } = useAppPermissions();
  const { show: crop } = useAsyncModal(ImageCropModal);
  const { show: explain } = useAsyncModal(SystemModal);
  const { coverWhile } = useGlobalLoading();
  const { translations } = useTranslations();
  const toast = useToast();
  const withoutWaiting = useWithoutWaiting();

  async function pick(options: ImagePickerOptions): Promise<PickedImage[] | null> {
    if (!(await requestMediaPermission())) return null;
    const wanted = { ...builtIn, ...defaults, ...options };
    const isCropped = wanted.cropping && !wanted.multiple;
    const read = await chooseImages(wanted.multiple);
    if (!read) return null;
    // Otherwise, people could save a form before their photo is part of it.
    const prepare = async () => {
      const chosen = await read();
      // If a file has the name of a picture but is none, it has no size.
      if (chosen.some(({ width }) => !width)) throw new Error('A picture could not be read');
      return isCropped ? chosen : shrinkImages(chosen);
    };
    const images = await coverWhile(() => withinLimit(prepare, LONGEST_WORK));
    const [first] = images;
    if (!first || !isCropped) return images;
    const cropped = await askOrNull(
      crop({
        image: first,
        mostSize: { width: wanted.width, height: wanted.height },
        quality: wanted.compressImageQuality,
      }),
    );
    return cropped && [cropped];
  }

  function openImagePicker({ options = {}, onSelectedImage }: OpenImagePicker = {}) {
    setProcessing(true);
    const work = pick(options)
      .then((images) => {
        if (!images?.length) return;
        setSelectedImages(images);
        onSelectedImage?.(images);
      })
      .catch(async (error: unknown) => {
        reportError('No picture could be picked', error);
        if (isAccessRefused(error)) {
          await explain({
            title: translations['system.accessPermission.title'],
            description: translations['system.accessPermission.desc.gallery'],
            confirmTitle: translations.confirm,
          });
          return;
        }
        toast.show({ message: translations['ui.error.photo_refused'], status: 'error' });
      })
      .finally(() => setProcessing(false));
    // Not all browsers tell that the person has chosen nothing, and they may want to choose again.
    return withoutWaiting(() => work);
  }

  return { processing, selectedImages, setSelectedImages, openImagePicker };
}
