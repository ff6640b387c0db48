import { readPicture } from '@/platform/readPicture';
import { CLOUDINARY_CLOUD_NAME, CLOUDINARY_UPLOAD_PRESET } from '@/platform/settings';
import { withinLimit } from '@/platform/withinLimit';

/** A photo as the picker gives it. */
export type ChatPhoto = { id?: string; uri: string; type: string; fileName: string };

const SLOWEST_UPLOAD = 180_000;

/** Uploads a photo that goes with a message, to a host outside of the service. Gives its address. */
export async function uploadImage({ uri, fileName }: ChatPhoto): Promise<string> {
  const body = new FormData();
  body.append('file', await readPicture(uri), fileName);
  body.append('upload_preset', CLOUDINARY_UPLOAD_PRESET);
  const address = `https://api.cloudinary.com/v1_1/${CLOUDINARY_CLOUD_NAME}/image/upload`;
  return withinLimit(async (signal) => {
    const answer = await fetch(address, { method: 'POST', body, signal });
    const { secure_url: photoUrl } = (await answer.json()) as { secure_url?: string };
    if (!photoUrl) throw new Error(`The photo was not uploaded: ${answer.status}`);
    return photoUrl;
  }, SLOWEST_UPLOAD);
}
