import type { ViewInstance } from 'react-native';

const load = async () => (await import('html2canvas')).default;

/** A browser answers a canvas that is too high with an empty picture, and without an error. */
const MOST_HEIGHT = 32_000;

/** Letters stay sharp when the picture is enlarged. */
const SHARPNESS = 2;

export const viewPicture = {
  prepare() {
    // A failure is told when the picture is wanted.
    load().catch(() => {});
  },

  async draw(view: ViewInstance): Promise<string> {
    const draw = await load();
    const element = view as unknown as HTMLElement;
    const { offsetHeight: height } = element;
    const scale = Math.min(Math.max(window.devicePixelRatio, SHARPNESS), MOST_HEIGHT / height);
    const canvas = await draw(element, {
      scale,
      useCORS: true,
      logging: false,
      // The page is copied first. Without all that stands beside the view this is much quicker.
      ignoreElements: (each) =>
        document.body.contains(each) && !each.contains(element) && !element.contains(each),
      // It must not grow into the free space.
      onclone: (_page, copy) =>
        void Object.assign(copy.style, { flex: 'none', height: `${height}px` }),
    });
    const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
    if (!picture) throw new Error('The picture is too large');
    return URL.createObjectURL(picture);
  },
};
