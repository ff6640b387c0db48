import { withoutMarks } from './withoutMarks';

test.each([
  ['*(웃으며)* 안녕\n**정말**?', '(웃으며) 안녕 정말?'],
  ['*  （笑）* 好。*她走近，\n低声说*', '（笑） 好。她走近， 低声说'],
  ['3*4*5 (*_*) 2 * 3 * 4 (*´艸`*)', '3*4*5 (*_*) 2 * 3 * 4 (*´艸`*)'],
  ['봐! ![고양이](https://a.example/b.png) [여기](http://a.example)서', '봐! 고양이 여기서'],
  ['![고양이](https://a.example/b', '고양이'],
  ['[가](나) ![', '[가](나) !['],
])('%j as one row of a list', (text, shown) => {
  expect(withoutMarks(text)).toBe(shown);
});
