import { sendPicture } from '@/api/images/sendPicture';
import { readPicture } from '@/platform/readPicture';
import { CLOUDINARY_CLOUD_NAME, CLOUDINARY_UPLOAD_PRESET } from '@/platform/settings';

/** A photo in the form in which the picker returns it. */
export type ChatPhoto = { id?: string; uri: string; type: string; fileName: string };

/**
 * Uploads a photo for a message to a host outside the service, and returns its address. For
 * pictures in forms, `api/images` has a function of the same name.
 */
export async function uploadImage({ uri, fileName }: ChatPhoto): Promise<string> {
  const photo = await readPicture(uri);
  const body = new FormData();
  body.append('file', photo, fileName);
  body.append('upload_preset', CLOUDINARY_UPLOAD_PRESET);
  const address = `https://api.cloudinary.com/v1_1/${CLOUDINARY_CLOUD_NAME}/image/upload`;
  return sendPicture(photo, async (signal) => {
    const answer = await fetch(address, { method: 'POST', body, signal });
    const { secure_url: photoUrl } = (await answer.json()) as { secure_url?: string };
    if (!photoUrl) throw new Error(`The photo was not uploaded: ${answer.status}`);
    return photoUrl;
  });
}
