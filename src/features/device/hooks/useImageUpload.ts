import { ApiError } from '@/api/client/ApiError';
import { uploadImage } from '@/api/images/uploadImage';
import { useAuthUserId } from '@/api/session/authState';
import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { reportError } from '@/platform/reportError';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { useToast } from '@/ui/toasts/useToast';

import type { PickedImage } from '../PickedImage';

const refusals: Readonly<Record<number, TextKey | undefined>> = {
  403: 'ui.error.photo_refused',
  413: 'ui.error.photo_too_large',
};

/**
 * Puts a picked picture into the public store, under the loading overlay. Gives its address, or null
 * after a failure, of which the person then knows.
 */
export function useImageUpload() {
  const userId = useAuthUserId();
  const { translations } = useTranslations();
  const { coverWhile } = useGlobalLoading();
  const toast = useToast();

  return ({ path, mime }: PickedImage, fileName?: string): Promise<string | null> =>
    coverWhile(() => uploadImage({ path, userId, contentType: mime, fileName })).catch(
      (error: unknown) => {
        reportError('A picture could not be uploaded', error);
        const refusal = error instanceof ApiError ? refusals[error.status] : undefined;
        const message = translations[refusal ?? 'image.upload.failed.message'];
        toast.show({ message, status: 'error', iconLeft: 'alert-circle-border' });
        return null;
      },
    );
}
