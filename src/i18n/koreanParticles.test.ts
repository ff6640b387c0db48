import { fillNumber, fitParticlesByNickname, hasFinalConsonant } from './koreanParticles';

test.each([
  ['민준', '{nickname}은 오늘도 {nickname}와 함께', '민준은 오늘도 민준과 함께'],
  ['지우', '{nickname}은 오늘도 {nickname}과 함께', '지우는 오늘도 지우와 함께'],
  ['Alice', '{nickname}이 {nickname}을\n부른다', 'Alice가 Alice를\n부른다'],
  ['', '{nickname}은 오늘도', '는 오늘도'],
  ['지우', '{nickname}이에요. {nickname}은, {nickname}을', '지우이에요. 지우은, 지우를'],
  ['민준', '{chatbotName}와 함께', '과 함께'],
  ['$&', '{nickname}은', '$&는'],
])('%s in "%s"', (nickname, text, expected) => {
  expect(fitParticlesByNickname(nickname, text)).toBe(expected);
});

test.each([
  ['강', true],
  ['가', false],
  ['힣', true],
  ['a', false],
  ['강😀', false],
  ['', false],
  [undefined, false],
])('%s ends in a final consonant: %s', (word, expected) => {
  expect(hasFinalConsonant(word)).toBe(expected);
});

test('a particle after a number follows how the number is spoken', () => {
  const texts = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((number) => fillNumber('{0}를 지운다', number));
  expect(texts.map((text) => text.replace(/ .*/, ''))).toEqual([
    ...['1을', '2를', '3을', '4를', '5를'],
    ...['6을', '7을', '8을', '9를', '10을'],
  ]);
  expect(fillNumber('Delete {0}?', 1)).toBe('Delete 1?');
});
