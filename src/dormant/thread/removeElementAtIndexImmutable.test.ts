import { removeElementAtIndexImmutable } from './removeElementAtIndexImmutable';

test('removes one element, does not change the given list, and throws for a place outside of it', () => {
  const list = ['a', 'b', 'c'];
  expect(removeElementAtIndexImmutable(list, 1)).toEqual(['a', 'c']);
  expect(list).toEqual(['a', 'b', 'c']);
  for (const index of [-1, 3]) {
    expect(() => removeElementAtIndexImmutable(list, index)).toThrow('Index out of bounds');
  }
});
