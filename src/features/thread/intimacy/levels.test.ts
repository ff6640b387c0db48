import { levelProgress } from './levels';

const table = {
  levels: {
    1: { baseScore: 0, nextLevelScore: 20 },
    2: { baseScore: 20, nextLevelScore: 50 },
    3: { baseScore: 50, nextLevelScore: 400 },
    4: { baseScore: 400, nextLevelScore: 400 },
    5: { baseScore: 4000, nextLevelScore: 4000 },
  },
};

test.each([
  ['half of the first level', 1, 10, table, 50],
  ['below its level', 3, 35, table, -4.2857],
  ['beyond a level that is kept to', 2, 500, table, 1600],
  ['a level without a length', 4, 400, table, 0],
  ['the highest level', 5, 1, table, 100],
  ['the highest level without a score', 5, 0, table, 0],
  ['no table yet', 3, 100, undefined, 0],
  ['a table without the level', 2, 30, { levels: {} }, 0],
] as const)('%s', (_, level, score, levels, expected) => {
  expect(levelProgress(level, score, levels)).toBeCloseTo(expected, 4);
});
