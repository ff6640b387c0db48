/** In letters. So near before a word stands who it is said of. */
const NEAR = 40;

/**
 * Words like “not good” are said of people and of the weather. Whether one of them is said of people:
 * between it and the last person, or the beginning, stands nothing that could be a thing.
 */
export const isSaidOfPeople = (
  text: string,
  words: RegExp,
  { untilPerson, around }: { untilPerson: RegExp; around: RegExp },
): boolean =>
  [...text.matchAll(words)].some(({ index }) => {
    const before = text.slice(Math.max(0, index - NEAR), index);
    return !/\p{L}/u.test(before.replace(untilPerson, '').replace(around, ''));
  });
