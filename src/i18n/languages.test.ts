import { CDN_IMAGE_URL, LANGUAGE_FLAG_DOWNLOAD_TOKEN } from '@/platform/settings';

import { getLanguageImage } from './languageImages';
import { getLanguageCodeList, getLanguageText, isIdeographicMaxLength } from './languages';

test('people choose from the languages by their own names, in this order', () => {
  expect(getLanguageCodeList().map(getLanguageText).join(', ')).toBe(
    '한국어, 日本語, English, 繁體中文, 简体中文, ภาษาไทย, Español, Bahasa Indonesia, Português, Tiếng Việt, Français, Deutsch, Italiano, Türkçe',
  );
  expect(['global', 'zh', 'KO', 'constructor'].map(getLanguageText)).toEqual(
    Array(4).fill(undefined),
  );
});

test('only Korean, Japanese and Chinese have the shorter limits', () => {
  const codes = [...getLanguageCodeList(), 'zh', 'zh_TW', undefined];
  expect(codes.filter(isIdeographicMaxLength)).toEqual(['ko', 'ja', 'zh_Hant_TW', 'zh_CN']);
});

test('flags come from the static pictures or from the store with its token', () => {
  expect(getLanguageImage('global')?.uri).toBe(`${CDN_IMAGE_URL}languageIcons/global.png`);
  expect(getLanguageImage('de')?.uri).toMatch(
    `/o/Assets%2FImages%2Flanguages%2Fde.png?alt=media&token=${LANGUAGE_FLAG_DOWNLOAD_TOKEN}`,
  );
  expect(getLanguageImage('constructor')).toBeUndefined();
});
