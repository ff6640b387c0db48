import { chooseLanguage } from './chooseLanguage';

test.each([
  [{ record: 'en', stored: 'ja', system: 'ko-KR' }, 'en'],
  [{ record: 'xx', stored: 'ja', system: 'ko-KR' }, 'ja'],
  [{ record: '', stored: 'zh_TW', system: 'ko-KR' }, 'ko'],
  [{ system: 'id-ID' }, 'id'],
  [{ system: 'zh-Hant-HK' }, 'zh_Hant_TW'],
  [{ system: 'zh-TW' }, 'zh_Hant_TW'],
  [{ system: 'zh-HK' }, 'zh_Hant_TW'],
  [{ system: 'zh-MO' }, 'zh_Hant_TW'],
  [{ system: 'zh-Hans-HK' }, 'zh_CN'],
  [{ system: 'zh' }, 'zh_CN'],
  [{ system: 'xx-XX' }, 'zh_CN'],
  [{}, 'zh_CN'],
])('%j starts in %s', (sources, language) => {
  expect(chooseLanguage(sources)).toBe(language);
});
