import { File } from 'expo-file-system';

/**
 * The content of a picture that a person has picked, to be sent with `fetch`. Fails when the phone
 * has cleared the picture away meanwhile.
 */
export async function readPicture(address: string): Promise<Blob> {
  const file = new File(address);
  if (!file.exists) throw new Error('The picture is no longer on the phone');
  return file;
}
