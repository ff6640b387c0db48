import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

const folder = () => new Directory(Paths.document, 'kept-pictures');

/**
 * Copies of pictures that a person picked and has not sent yet, by names that stay valid: the phone
 * empties its cache folder, where a picker leaves them.
 */
export const keptPictures = {
  /** Copies the picture at this address and gives the copy its name. */
  async keep(path: string): Promise<string> {
    const name = randomUUID();
    folder().create({ idempotent: true, intermediates: true });
    await new File(path).copy(new File(folder(), name));
    return name;
  },

  /** Where the picture can be shown and read until the app ends; null when it is gone. */
  async addressOf(name: string): Promise<string | null> {
    const file = new File(folder(), name);
    return file.exists ? file.uri : null;
  },

  async drop(name: string): Promise<void> {
    const file = new File(folder(), name);
    if (file.exists) file.delete();
  },

  async clear(): Promise<void> {
    if (folder().exists) folder().delete();
  },
};
