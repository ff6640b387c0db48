import type { Chatbot } from '../../src/api/chatbots/contract';
import { save } from '../records';
import { staticAddress } from '../staticAddress';
import { inEachLanguage } from '../wording';
import { characters } from './characters';
import type { Character } from './characters/character';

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
  const { [fields.languageCode]: own, ...others } = names;
  // The history of a balance tells with whom jam was spent.
  const name = inEachLanguage({ [fields.languageCode]: own, ...others });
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
