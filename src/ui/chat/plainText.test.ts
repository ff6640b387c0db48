import { plainText } from './plainText';

test.each([
  ['*  （笑）* 好。', '(笑) 好。'],
  ['* （叹气）好吧。*', '(叹气)好吧。'],
  ['*他放下杯子。*\n\n（他看着雨。）', '他放下杯子。\n(他看着雨。)'],
  ['***\n（天亮了。）', '(天亮了。)'],
  ['**Gerald** (the plant) *nods* (twice)', 'Gerald (the plant) nods (twice)'],
])('screen readers read %j as %j', (written, read) => {
  expect(plainText(written)).toBe(read);
});
