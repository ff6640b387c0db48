import { ImageManipulator } from 'expo-image-manipulator';

import { dragArea, largestArea, zoomArea } from './cropArea';
import { cropImage } from './cropImage';
import { shrinkImage } from './shrinkImage';

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: { manipulate: jest.fn() },
}));

type Rect = { originX: number; originY: number; width: number; height: number };

/**
 * Works like a phone: it loads no more pixels than it should, and refuses an area that is partly
 * outside of the picture.
 */
function phoneWith(photo: { width: number; height: number }) {
  const cuts: { from: { width: number; height: number }; rect: Rect }[] = [];
  jest.mocked(ImageManipulator.manipulate).mockImplementation((_path, options = {}) => {
    const { maxWidth = Infinity, maxHeight = Infinity } = options;
    const scale = Math.min(1, maxWidth / photo.width, maxHeight / photo.height);
    let held = {
      width: Math.floor(photo.width * scale),
      height: Math.floor(photo.height * scale),
    };
    const work = {
      rotate: () => (held = { width: held.height, height: held.width }),
      crop(rect: Rect) {
        cuts.push({ from: held, rect });
        held = rect;
      },
      resize: (size: typeof held) => (held = size),
      renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///cropped', ...held }) }),
      release: () => undefined,
    };
    return work as unknown as ReturnType<typeof ImageManipulator.manipulate>;
  });
  return cuts;
}

const mostSize = { width: 1200, height: 1200 };

test.each([
  { photo: { width: 4000, height: 3000 }, turns: 0 },
  { photo: { width: 8160, height: 6120 }, turns: 0 },
  { photo: { width: 8160, height: 6120 }, turns: 1 },
  { photo: { width: 6121, height: 8163 }, turns: 3 },
])('the corner of $photo.width x $photo.height, turned $turns times', async ({ photo, turns }) => {
  const cuts = phoneWith(photo);
  const picture = turns % 2 ? { width: photo.height, height: photo.width } : photo;
  const half = zoomArea(picture, largestArea(picture, 1), 2);
  const area = dragArea(picture, half, { x: 9, y: 9 }, { x: 0, y: 0 });
  const image = { ...photo, path: 'file:///photo', mime: 'image/jpeg' };
  const result = await cropImage(image, { turns, picture, area, mostSize, quality: 1 });

  expect(result).toMatchObject(mostSize);
  const [{ from, rect }] = cuts as [(typeof cuts)[0]];
  // A phone has enough memory for this picture: each pixel needs four bytes.
  expect(from.width * from.height * 4).toBeLessThan(70_000_000);
  expect(rect.width / Math.min(from.width, from.height)).toBeCloseTo(0.5, 2);
  const right = from.width - rect.originX - rect.width;
  const lower = from.height - rect.originY - rect.height;
  for (const rest of [right, lower]) {
    expect(rest).toBeGreaterThanOrEqual(0);
    expect(rest).toBeLessThan(4);
  }
});

test.each([
  ['8160x6120', '2048x1536'],
  ['1080x2400', '922x2048'],
  ['640x480', '640x480'],
])('a picture of %s that nobody crops becomes a picture of %s', async (size, expected) => {
  const [width = 0, height = 0] = size.split('x').map(Number);
  phoneWith({ width, height });
  const result = await shrinkImage({ path: 'file:///photo', mime: 'image/heic', width, height });
  expect(`${result.width}x${result.height}`).toBe(expected);
  expect(result.mime).toBe('image/jpeg');
});
