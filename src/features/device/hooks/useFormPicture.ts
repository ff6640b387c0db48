import { useRef } from 'react';
import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  useController,
} from 'react-hook-form';

import { preloadImages } from '@/ui/display/preloadImages';

import { useImageCropPicker } from './useImageCropPicker';
import { useImageUpload } from './useImageUpload';

/**
 * The picture of a form. Its value is the address of the stored picture, or of the file on this phone
 * that the person has picked.
 */
export function useFormPicture<
  Values extends FieldValues,
  Name extends FieldPathByValue<Values, string | undefined>,
>(control: Control<Values>, name: Name) {
  const { field } = useController({ control, name });
  const picture: string | undefined = field.value;
  const { selectedImages, openImagePicker } = useImageCropPicker([], { cropping: true });
  const uploadImage = useImageUpload();
  /** The addresses of uploaded files. */
  const uploaded = useRef(new Map<string, string>());

  return {
    picture,
    pickPicture: () =>
      openImagePicker({ onSelectedImage: ([image]) => image && field.onChange(image.path) }),
    /**
     * Resolves with the address to save, if there is one. Resolves with null after a failure, about
     * which the person knows.
     */
    async uploadPicture(fileName?: string): Promise<string | undefined | null> {
      // The person may have picked another picture and dropped it again.
      const picked = selectedImages.find(({ path }) => path === picture);
      if (!picked) return picture;
      // If a later step has failed, the picture is not uploaded again.
      const known = uploaded.current.get(picked.path);
      if (known) return known;
      const address = await uploadImage(picked, fileName);
      if (!address) return null;
      uploaded.current.set(picked.path, address);
      // The screen behind the form will show it.
      preloadImages([address]);
      return address;
    },
  };
}
