import * as fc from 'fast-check';

import { dragArea, largestArea, MOST_ZOOM, zoomArea, zoomOf } from './cropArea';

const side = fc.integer({ min: 1, max: 12_000 });
const part = fc.double({ min: -3, max: 3, noNaN: true });
const point = fc.record({ x: part, y: part });
const factor = fc.double({ min: 0.01, max: 100, noNaN: true });

test('whatever the fingers do, the area stays inside the picture and keeps its proportions', async () => {
  await fc.assert(
    fc.property(side, side, fc.array(fc.tuple(point, point, factor)), (width, height, steps) => {
      const picture = { width, height };
      let area = largestArea(picture, 4 / 3);
      for (const [from, to, zoom] of steps) area = dragArea(picture, area, from, to, zoom);
      const error = 1e-6 * Math.max(width, height);
      expect(Math.min(area.x, area.y)).toBeGreaterThanOrEqual(-error);
      expect(area.x + area.width).toBeLessThanOrEqual(width + error);
      expect(area.y + area.height).toBeLessThanOrEqual(height + error);
      expect(area.width / area.height).toBeCloseTo(4 / 3);
      expect(zoomOf(picture, area)).toBeLessThanOrEqual(MOST_ZOOM + 1e-6);
    }),
  );
});

const picture = { width: 1000, height: 500 };
const whole = largestArea(picture, 1);
const face = { x: 0.25, y: 0.25 };
const middle = { x: 0.5, y: 0.5 };

test.each([
  ['stays between two fingers', face, face, 2, { x: 312.5, y: 62.5, width: 250, height: 250 }],
  ['follows two fingers', face, middle, 2, { x: 250, y: 0, width: 250, height: 250 }],
  ['follows one finger', face, middle, 1, { x: 125, y: 0, width: 500, height: 500 }],
  ['stays at the largest zoom', face, face, 99, { x: 350, y: 100, width: 100, height: 100 }],
  [
    'does not leave a gap at the edge',
    face,
    { x: 2, y: 2 },
    2,
    { x: 0, y: 0, width: 250, height: 250 },
  ],
])('a face %s', (_what, from, to, zoom, area) => {
  expect(dragArea(picture, whole, from, to, zoom)).toEqual(area);
});

test('zooming keeps the middle in place', () => {
  const area = zoomArea(picture, whole, 2);
  expect(area).toEqual({ x: 375, y: 125, width: 250, height: 250 });
  expect(zoomArea(picture, area, 0.5)).toEqual(whole);
});
