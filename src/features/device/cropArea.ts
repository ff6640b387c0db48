export type Size = {
  width: number;
  height: number;
};

/** A part of a picture, in the picture's own pixels. */
export type CropArea = {
  x: number;
  y: number;
} & Size;

/** A point in the frame around the area, as parts of its width and height. */
export type FramePoint = {
  x: number;
  y: number;
};

const MIDDLE: FramePoint = { x: 0.5, y: 0.5 };

export const MOST_ZOOM = 5;

const within = (least: number, value: number, most: number) =>
  Math.min(Math.max(least, value), Math.max(least, most));

const keepInside = (picture: Size, area: CropArea): CropArea => ({
  ...area,
  x: within(0, area.x, picture.width - area.width),
  y: within(0, area.y, picture.height - area.height),
});

/** The largest area with these proportions (width divided by height), in the middle of the picture. */
export function largestArea(picture: Size, proportion: number): CropArea {
  const width = Math.min(picture.width, picture.height * proportion);
  const height = width / proportion;
  return { width, height, x: (picture.width - width) / 2, y: (picture.height - height) / 2 };
}

/** The zoom factor. At 1, the area is as large as the picture allows. */
export const zoomOf = (picture: Size, area: CropArea): number =>
  largestArea(picture, area.width / area.height).width / area.width;

/** Zooms, and moves what is at one point of the frame to another, as far as the picture allows. */
export function dragArea(
  picture: Size,
  area: CropArea,
  from: FramePoint,
  to: FramePoint,
  factor = 1,
): CropArea {
  const proportion = area.width / area.height;
  const zoom = within(1, zoomOf(picture, area) * factor, MOST_ZOOM);
  const width = largestArea(picture, proportion).width / zoom;
  const height = width / proportion;
  return keepInside(picture, {
    width,
    height,
    x: area.x + from.x * area.width - to.x * width,
    y: area.y + from.y * area.height - to.y * height,
  });
}

/** Zooms, and keeps the middle of the area in place. */
export const zoomArea = (picture: Size, area: CropArea, factor: number): CropArea =>
  dragArea(picture, area, MIDDLE, MIDDLE, factor);
