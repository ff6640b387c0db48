import { toggleActionMark, withoutEmptied } from './actionMark';

/** `[` and `]` are the ends of the selection. `|` is the cursor. */
test.each([
  ['[]', '*(|)*'],
  ['안녕[]', '안녕\n*(|)*'],
  ['안녕 []', '안녕 *(|)*'],
  ['안녕\n[]', '안녕\n*(|)*'],
  ['그래 [웃는다] 좋아', '그래 *(웃는다)*| 좋아'],
  ['가[나]다', '가\n*(나)*|다'],
  ['*(웃는다[])* 좋아', '*(웃는다)*| 좋아'],
  ['*([]웃는다)* 좋아 *(간다)*', '*(웃는다)*| 좋아 *(간다)*'],
  ['*(웃는다)*[]', '*(웃는다)*\n*(|)*'],
  ['*(웃는다)* 좋아[] *(간다)*', '*(웃는다)* 좋아\n*(|)* *(간다)*'],
  ['*()*[]', '|'],
  ['안녕 *()* 또 *()*[]', '안녕 | 또 *()*'],
])('%s becomes %s', (written, expected) => {
  const start = written.indexOf('[');
  const end = written.indexOf(']') - 1;
  const { text, cursor } = toggleActionMark(written.replace(/[[\]]/g, ''), { start, end });
  expect(`${text.slice(0, cursor)}|${text.slice(cursor)}`).toBe(expected);
});

test.each([
  ['*()*', '*)*', '|'],
  ['안녕 *()* 또 *()*', '안녕 *()* 또 *)*', '안녕 *()* 또 |'],
  ['안녕 *()*', '안녕 *()', undefined],
  ['*(웃)*', '*()*', undefined],
  ['', '*)*', undefined],
])('if %j is edited to %j, it becomes %j', (before, after, expected) => {
  const left = withoutEmptied(before, after);
  expect(left && `${left.text.slice(0, left.cursor)}|${left.text.slice(left.cursor)}`).toBe(
    expected,
  );
});
