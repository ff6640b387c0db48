import { array, assert, boolean, constantFrom, property } from 'fast-check';

import { expectOutcomes } from '@/testing/hostileAddresses';

import { type Block, readMarkdown, readTyped, type Span, splitBlocks } from './readMarkdown';

// Writes the result as a short text, so that it fits into a table of cases.
const marks = { soft: '_', strong: '+', struck: '-' };
const showSpan = (span: Span): string => {
  if (typeof span === 'string') return span;
  const inner = span.spans.map(showSpan).join('');
  if (span.kind === 'link') return `[${inner}](${span.address})`;
  return marks[span.kind] + inner + marks[span.kind];
};
const showBlock = (block: Block): string => {
  switch (block.kind) {
    case 'paragraph':
      return block.spans.map(showSpan).join('');
    case 'picture':
      return `!${block.description}(${block.address})`;
    case 'quote':
      return `>${block.blocks.map(showBlock).join('|')}`;
    case 'table':
      return block.rows
        .map((row) => row.map((cell) => cell.map(showSpan).join('')).join())
        .join(';');
    case 'rule':
      return '---';
  }
};
const read = (text: string, quotes = true) => readMarkdown(text, { quotes }).map(showBlock);

test.each([
  // Actions between spoken parts. Some languages have no spaces around them.
  ['*(웃으며)* 안녕', ['_(웃으며)_ 안녕']],
  ['그래*(웃는다)*요', ['그래_(웃는다)_요']],
  ['*(손을\n흔든다)* **"네"**라고', ['_(손을\n흔든다)_ +"네"+라고']],
  ['**굵게 *안쪽* 끝** ~~지움~~', ['+굵게 _안쪽_ 끝+ -지움-']],
  ['2 * 3 * 4, \\*(그대로)\\*, snake_case_x', ['2 * 3 * 4, *(그대로)*, snake_case_x']],
  ['^_^ 안녕 ^_^, -_- 흠 -_-, *^^* 네 *^^*', ['^_^ 안녕 ^_^, -_- 흠 -_-, *^^* 네 *^^*']],
  // Lists, headings and code are plain text, and do not end a paragraph.
  ['할 일\n- 하나\n# 둘\n```\n셋\n```', ['할 일\n- 하나\n# 둘\n```\n셋\n```']],
  ['1. 하나\n2. 둘\n\n    셋', ['1. 하나\n2. 둘', '셋']],
  ['앞\n---\n뒤', ['앞', '---', '뒤']],
  ['> 인용\n이어서\n\n끝', ['>인용\n이어서', '끝']],
  ['| 가 | 나 |\n|---|---|\n| 1 | *2* |', ['가,나;1,_2_']],
  ['A &amp; B&hellip; &#9829; &#x1F600; &unknown;', ['A & B… ♥ 😀 &unknown;']],
  ['![고양이](https://a.example/b.png) 봐', ['!고양이(https://a.example/b.png)', '봐']],
])('%j', (text, blocks) => {
  expect(read(text)).toEqual(blocks);
});

test.each([
  ['<script>alert(1)</script><img src=x onerror=alert(1)>'],
  ['<!-- <b> -->'],
  ['&#0;&#xD800;&#1114112;', '\ufffd\ufffd\ufffd'],
  ['[가](javascript:alert(1))', '가'],
  ['[가](&#106;avascript:alert(1))', '가'],
  ['[가](data:text/html,x) [나](//evil.example) [다](file:///etc/passwd)', '가 나 다'],
  ['![가](javascript:alert(1)) ![나](data:image/png;base64,x)', '가 나'],
  ['[가]: https://a.example\n[가]'],
])('%j stays text', (text, shown = text) => {
  expect(read(text)).toEqual([shown]);
});

test('only web addresses become links', () => {
  const isLink = (address: string) =>
    JSON.stringify(readMarkdown(`[가](<${address}>)`)).includes('"kind":"link"');
  expectOutcomes((address) => (isLink(address) ? 'browser' : 'nothing'), {
    ours: 'browser',
    foreign: 'browser',
    unencrypted: 'browser',
  });
});

test.each([
  // The mark that the text field inserts.
  ['> 안녕*(웃는다)*요 *(손을 흔든다)*', '> 안녕_(웃는다)_요 _(손을 흔든다)_'],
  ['*(?)* *(👋)*', '_(?)_ _(👋)_'],
  // Chinese has no blanks between words, and people mix it with Latin letters.
  ['*笑*你好*挥手*再见', '_笑_你好_挥手_再见'],
  ['好啊QAQ*扑过去*OK*（鼓掌）*走吧', '好啊QAQ_扑过去_OK_（鼓掌）_走吧'],
  ['*她走近，\n低声说*“你来了？”', '_她走近，\n低声说_“你来了？”'],
  ['*……* 好吧(*´艸`*)*叹气*', '_……_ 好吧(*´艸`*)_叹气_'],
  ['*..끄덕* 응*헉*', '_..끄덕_ 응_헉_'],
  ['*ยิ้ม* สวัสดี', '_ยิ้ม_ สวัสดี'],
  ['*smiles :)* Hi! I *really* missed you', '_smiles :)_ Hi! I _really_ missed you'],
  ['*3小时后*我到家了*...*嗯*(看表)*12点了', '_3小时后_我到家了_..._嗯_(看表)_12点了'],
  // An asterisk that belongs to no action does not take the next one along.
  ['* 2*3=6 *nods* yes', '* 2*3=6 _nods_ yes'],
])('%j is read with the actions of a person', (text, shown) => {
  expect(readTyped(text).map(showBlock)).toEqual([shown]);
});

test.each([
  ['3*4*5, 2 * 3 * 4, a*b*c, 3米*4米*5米'],
  ['**x**, ***, ---, a | b, f*ck this sh*t'],
  ['* 苹果\n* 香蕉\n*梨\n*桃'],
  ['*点头 好的'],
  ['（他走近）你好，* （笑）* (웃으며)'],
  ['你个傻*，真是傻*。'],
  ['晚安*3 爱你*100'],
  // Faces, also two of them with words in between.
  ['(*_*) *^^* 안녕 *^^*안녕*^^* *o* *^o^*'],
  ['开心(*^▽^)你好(*^▽^)害羞(*ノωノ)'],
  ['(≧ω≦*)好(≧ω≦*) (*´艸`*)'],
])('%j stays as a person typed it', (text) => {
  expect(readTyped(text).map(showBlock)).toEqual([text]);
});

test('without quotes, ">" is plain text', () => {
  expect(read('> *가*', false)).toEqual(['> _가_']);
});

test.each(['>', '> ', '*(', '**a *b ', '[', '![', '_a', '|', '`', '\\', '&', '<a '])(
  'thousands of %j neither crash nor block the room',
  (piece) => {
    const start = performance.now();
    expect(read(piece.repeat(5000)).join('')).not.toBe('');
    // A rule that compares each piece with all others would take minutes. A good rule takes seconds
    // even on a busy machine.
    expect(performance.now() - start).toBeLessThan(5000);
  },
);

test('quotes that are nested too deeply, one level more on each line, become plain text', () => {
  const quote = (lines: number) =>
    Array.from({ length: lines }, (_, line) => `${'>'.repeat(line + 1)} ${line}`).join('\n');
  expect(read(`${quote(5)}\n\n${quote(6)}`)).toEqual(['>0|>1|>2|>3|>4', ...quote(6).split('\n')]);
});

test.each([
  ['*a ', ' a*'],
  ['**a *b ', ' b* a**'],
  ['~~a **b ', ' b** a~~'],
])('a thousand nested marks do not crash the room: %j … %j', (start, end) => {
  const text = start.repeat(1000) + 'x' + end.repeat(1000);
  expect(read(text).join('')).toContain('x');
});

test('a text that is read in pieces gives the same result', async () => {
  const marks = ['*', '**', '(', ')', '> ', '- ', '# ', '```', '|', '|-|', '---', '[', '](', '_'];
  const others = ['\n', '\n\n', '    ', '\t', '가', '<b>', 'http://a', '\\', '&amp;'];
  const text = array(constantFrom(...marks, ...others)).map((parts) => parts.join(''));
  await assert(
    property(text, boolean(), (written, quotes) => {
      const inPieces = splitBlocks(written).flatMap((piece) => readMarkdown(piece, { quotes }));
      expect(inPieces).toEqual(readMarkdown(written, { quotes }));
    }),
    { numRuns: 1000 },
  );
});
