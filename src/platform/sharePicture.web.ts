import { readPicture } from './readPicture';

const NAME = 'chat.png';

/** Browsers that share no files save the picture instead. */
export async function sharePicture(address: string): Promise<void> {
  const picture = await readPicture(address);
  const files = [new File([picture], NAME, { type: 'image/png' })];
  if (!navigator.canShare?.({ files })) return save(address);
  try {
    await navigator.share({ files });
  } catch (error) {
    const reason = error instanceof Error ? error.name : '';
    // Drawing took so long that the browser no longer counts the press.
    if (reason === 'NotAllowedError') save(address);
    else if (reason !== 'AbortError') throw error;
  }
}

function save(address: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = NAME;
  link.click();
}
