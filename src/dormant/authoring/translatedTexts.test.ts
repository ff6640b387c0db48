/*
 * Checks which translations count as handwritten and which languages remain on offer, including
 * for a character with nothing but an id.
 */
import type { Chatbot } from '@/api/chatbots/contract';

import { handWrittenTexts, languagesLeft } from './translatedTexts';

/**
 * The lists differ on purpose: Thai is marked as handwritten but has no text, and Korean has a
 * text but is not marked.
 */
const emma: Chatbot = {
  id: 'emma',
  languageCode: 'ja',
  fixedTranslatedFields: { name: ['ja', 'en', 'th'] },
  translatedInstructionInfos: { ja: { name: 'エマ' }, en: { name: 'Emma' }, ko: { name: '엠마' } },
};

test('texts written by hand are those in other languages, even if one is missing', () => {
  expect(handWrittenTexts(emma, 'name')).toEqual([
    { languageCode: 'en', text: 'Emma' },
    { languageCode: 'th', text: '' },
  ]);
  expect(handWrittenTexts(emma, 'likes')).toEqual([]);
  expect(handWrittenTexts({ id: 'emma' }, 'name')).toEqual([]);
});

test("neither the character's own language nor one that is already used is offered", () => {
  const taken = handWrittenTexts(emma, 'name');
  expect(languagesLeft(emma, taken)).toEqual(['ko', 'zh_Hant_TW', 'zh_CN', 'es']);
  // Without a languageCode the character counts as Korean, so 'ko' is missing here.
  expect(languagesLeft({ id: 'emma' }, [])).toEqual([
    'ja',
    'en',
    'zh_Hant_TW',
    'zh_CN',
    'th',
    'es',
  ]);
});
