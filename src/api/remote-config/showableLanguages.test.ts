import { showableLanguages } from './RemoteConfigService';

test.each([
  ['{"languageCodes": ["ko", "ja"]}', ['ko', 'ja']],
  ['{"languageCodes": ["ko", "xx", null]}', ['ko']],
  ['{"languageCodes": "ko"}', []],
  ['{}', []],
  ['null', []],
  ['', []],
  ['{"languageCodes": [', []],
])('a banner with the languages %s shows in %j', (json, languages) => {
  expect(showableLanguages(json)).toEqual(languages);
});

test('a switch names four languages instead, whatever the text says', () => {
  expect(showableLanguages('null', true)).toEqual(['ko', 'ja', 'zh_Hant_TW', 'th']);
});
