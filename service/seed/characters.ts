import type { Chatbot } from '../../src/api/chatbots/contract';
import { save } from '../records';
import { staticAddress } from '../staticAddress';
import { aze } from './characters/aze';
import { bel } from './characters/bel';
import { bram } from './characters/bram';
import type { Character } from './characters/character';
import { dohyun } from './characters/dohyun';
import { guyan } from './characters/guyan';
import { haruka } from './characters/haruka';
import { kongi } from './characters/kongi';
import { miho } from './characters/miho';
import { okja } from './characters/okja';
import { qinglan } from './characters/qinglan';
import { rowan } from './characters/rowan';
import { seoyun } from './characters/seoyun';
import { sorrel } from './characters/sorrel';
import { vex } from './characters/vex';
import { xiaoman } from './characters/xiaoman';
import { yuzu } from './characters/yuzu';

const characters = [
  aze,
  bel,
  bram,
  dohyun,
  guyan,
  haruka,
  kongi,
  miho,
  okja,
  qinglan,
  rowan,
  seoyun,
  sorrel,
  vex,
  xiaoman,
  yuzu,
];

const latinLanguages = ['de', 'es', 'fr', 'id', 'it', 'pt', 'th', 'tr', 'vi'] as const;

function translationsOf({ names, languageCode }: Character): Chatbot['translatedInstructionInfos'] {
  const inLatin = latinLanguages.map((language) => [language, { name: names.en }] as const);
  const others = Object.entries(names).filter(([language]) => language !== languageCode);
  return Object.fromEntries([
    ...inLatin,
    ...others.map(([language, name]) => [language, { name }]),
  ]);
}

function recordOf(character: Character): Chatbot {
  const { names, sheet, scene, ...fields } = character;
  const name = names[fields.languageCode];
  return {
    scope: 'PUBLIC',
    chattingCode: '',
    commentEnabled: true,
    confirmed: true,
    ageRestriction: 'MINOR_ALLOWED',
    characterOrigin: 'ORIGINAL_CHARACTER',
    chatbotCategoryIds: [],
    optionalChatbotImages: [],
    hasVoice: fields.voicePreviews !== undefined,
    ...fields,
    name,
    translatedInstructionInfos: translationsOf(character),
    instructionInfos: { characterName: name, relationships: {}, ...sheet },
    chatbotImageUrl: staticAddress(`portraits/${fields.id}.svg`),
    ...(scene && { sceneBackgroundImageUrl: staticAddress(`scenes/${scene}.svg`) }),
  };
}

/** A hashtag's id is its name: clients look it up by either. */
export function plantCharacters() {
  characters.forEach((character) => save('chatbots', recordOf(character)));
  const names = new Set(characters.flatMap(({ hashtagNames }) => hashtagNames));
  names.forEach((name) => save('hashtags', { id: name, name }));
}
