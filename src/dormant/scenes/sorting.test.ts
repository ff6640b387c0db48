/*
 * Checks that a drop gives the same order as the places shown during the drag.
 */
import { moveItem, placeDuring } from './sorting';

test.each([
  [0, 2, 'BCAD'],
  [3, 1, 'ADBC'],
  [1, 1, 'ABCD'],
])('the row %i is dropped at place %i, where the others have made space', (from, to, expected) => {
  const rows = [...'ABCD'];
  expect(moveItem(rows, { from, to }).join('')).toBe(expected);

  // From 0 to 2, A gets place 2, B 0, C 1 and D 3, which reads BCAD.
  const seen = rows.map((row, index) => ({ row, place: placeDuring({ from, to }, index) }));
  expect(
    seen
      .sort((one, other) => one.place - other.place)
      .map(({ row }) => row)
      .join(''),
  ).toBe(expected);
});
