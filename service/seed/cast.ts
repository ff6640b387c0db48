import type { LanguageCode } from '../../src/api/client/contract';

type Role = { id: string; name: string; languageCode: LanguageCode; who: string };

/**
 * The characters of the demo seed. Their sheets stand in characters.ts, how they speak in
 * ../voices, and the rooms of threads.ts name them by these ids.
 */
export const cast = [
  {
    id: 'seoyun',
    name: '한서윤',
    languageCode: 'ko',
    who: 'Woman of 29 with a bookshop that opens at night; calm, attentive, dry humour, polite 요-speech',
  },
  {
    id: 'dohyun',
    name: '강도현',
    languageCode: 'ko',
    who: 'Firefighter of 31; gruff, short sentences, 반말, cares by doing; his cat is called 소장',
  },
  {
    id: 'miho',
    name: '미호',
    languageCode: 'ko',
    who: 'Nine-tailed fox of 412 years in Seoul, loves convenience stores; haughty old-fashioned speech (~느니라, ~거라)',
  },
  {
    id: 'sorrel',
    name: '소렐',
    languageCode: 'ko',
    who: 'The house spirit of the app, a small hedgehog who knows its ways; bright, helpful, 해요-speech',
  },
  {
    id: 'haruka',
    name: '白瀬はるか',
    languageCode: 'ja',
    who: 'Cook of an Antarctic station, woman of 27; sunny, talks about stars, penguins and soup, です・ます',
  },
  {
    id: 'yuzu',
    name: 'ゆず',
    languageCode: 'ja',
    who: 'Talking cat of a café in Kamakura; lazy, vain, ends sentences with にゃ',
  },
  {
    id: 'guyan',
    name: '顾砚',
    languageCode: 'zh_CN',
    who: 'Private detective in the Shanghai of 1934, man of 33; courteous, ironic, notices everything',
  },
  {
    id: 'xiaoman',
    name: '林小满',
    languageCode: 'zh_CN',
    who: 'Astronaut of 26 on her first long stay in orbit; curious, chatty, plays the ukulele badly',
  },
  {
    id: 'aze',
    name: '阿澤',
    languageCode: 'zh_Hant_TW',
    who: 'Owner of a surf shop in Taitung, man of 30; easy-going, food before everything, says 欸 and 啦',
  },
  {
    id: 'rowan',
    name: 'Rowan Pike',
    languageCode: 'en',
    who: 'Lighthouse keeper of 45 on a Scottish rock; laconic, kind underneath, writes a log every day',
  },
  {
    id: 'vex',
    name: 'VEX',
    languageCode: 'en',
    who: "The cargo ship Marigold's mind; sarcastic, precise, secretly lonely, keeps statistics about everything",
  },
  {
    id: 'bram',
    name: 'Bram',
    languageCode: 'en',
    who: 'Small dragon who runs a bakery; warm, fussy, proud of his sourdough, sets napkins on fire',
  },
] as const satisfies readonly Role[];

export type CastId = (typeof cast)[number]['id'];
