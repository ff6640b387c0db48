import type { PickedImage } from './PickedImage';

/** If the browser can't read the file as a picture, its size is 0. */
async function readImage(file: File): Promise<PickedImage> {
  const image = new Image();
  const path = URL.createObjectURL(file);
  await new Promise((resolve) => {
    image.onload = resolve;
    image.onerror = resolve;
    image.src = path;
  });
  return { path, mime: file.type, width: image.naturalWidth, height: image.naturalHeight };
}

/**
 * Not by `expo-image-picker`, which says nothing until the browser has read the photos. Some
 * browsers don't tell if the person chooses nothing. Then this never resolves.
 */
export const chooseImages = (
  allowsMultipleSelection: boolean,
): Promise<(() => Promise<PickedImage[]>) | null> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = allowsMultipleSelection;
    input.hidden = true;
    const end = () => {
      const files = [...(input.files ?? [])];
      input.remove();
      resolve(files.length > 0 ? () => Promise.all(files.map(readImage)) : null);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    // iPhones tell nothing about a field that isn't part of the page.
    document.body.append(input);
    input.click();
  });
