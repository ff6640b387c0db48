import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  useController,
} from 'react-hook-form';

import { useImageCropPicker } from './useImageCropPicker';
import { useImageUpload } from './useImageUpload';

/**
 * The picture of a form, whose value is the address of the stored one, or of a picture on this phone
 * until it is uploaded.
 */
export function useFormPicture<
  Values extends FieldValues,
  Name extends FieldPathByValue<Values, string | undefined>,
>(control: Control<Values>, name: Name) {
  const { field } = useController({ control, name });
  const picture: string | undefined = field.value;
  const { selectedImages, openImagePicker } = useImageCropPicker([], { cropping: true });
  const uploadImage = useImageUpload();

  return {
    picture,
    pickPicture: () =>
      openImagePicker({ onSelectedImage: ([image]) => image && field.onChange(image.path) }),
    /** Gives the address to be saved, if there is one. Null after a failure, of which the person knows. */
    async uploadPicture(fileName?: string): Promise<string | undefined | null> {
      // Another one that was picked may have been dropped since.
      const picked = selectedImages.find(({ path }) => path === picture);
      if (!picked) return picture;
      const address = await uploadImage(picked, fileName);
      // If the rest fails, the next attempt does not upload the picture again.
      if (address) field.onChange(address);
      return address;
    },
  };
}
