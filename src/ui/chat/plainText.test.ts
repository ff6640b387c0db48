import { plainText } from './plainText';

test.each([
  ['*  （笑）* 好。', '(笑) 好。'],
  ['* （叹气）好吧。*', '(叹气)好吧。'],
  ['* （他走近，\n低声说）* 好。', '(他走近，\n低声说) 好。'],
  ['* （一）苹果\n这是*真*的', '* (一)苹果\n这是真的'],
  ['*他放下杯子。*\n\n（他看着雨。）', '他放下杯子。\n(他看着雨。)'],
  ['***\n（天亮了。）', '(天亮了。)'],
  ['**Gerald** (the plant) *nods* (twice)', 'Gerald (the plant) nods (twice)'],
])('screen readers read %j as %j', (written, read) => {
  expect(plainText(written)).toBe(read);
});

test('what a person typed is read as typed, but for the marks of actions', () => {
  expect(plainText('*笑* 3*4*5 **x**', { isTyped: true })).toBe('笑 3*4*5 **x**');
});
