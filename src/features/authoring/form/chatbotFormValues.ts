import type {
  CharacterOrigin,
  Chatbot,
  ChatbotScope,
  InstructionInfos,
} from '@/api/chatbots/contract';
import type { PickedImage } from '@/features/device';
import type { LanguageCode } from '@/i18n/languages';

export const MAX_HASHTAG_COUNT = 5;

/**
 * The values of a character while the person writes it: all fields on one level, and no text
 * undefined.
 */
export type ChatbotFormValues = Required<InstructionInfos> & {
  characterOrigin?: CharacterOrigin | null;
  chatbotImageUrl?: string;
  gender: NonNullable<Chatbot['gender']>;
  age: string;
  job: string;
  description: string;
  backgroundStory?: string;
  hashtagNameFields: { hashtagName: string }[];
  hashtagNames: string[];
  initSituation: string;
  greetingMessage: string;
  sceneBackgroundImageUrl: string;
  birthday?: string;
  scope: ChatbotScope;
  chattingCode?: string;
  commentEnabled: boolean;
  chatbotCategoryIds: string[];
  optionalChatbotImages?: string[];
  ageRestriction?: string;
  languageCode?: LanguageCode;
};

export const pictureFields = ['chatbotImageUrl', 'sceneBackgroundImageUrl'] as const;
export type PictureField = (typeof pictureFields)[number];

/** Pictures on the phone that are not uploaded yet. */
export type PickedPictures = { [Field in PictureField]?: PickedImage };

/** How far the saving of a new character has come. */
export type Creation = {
  /**
   * Set when the service has the character. The fields that are not part of the first request may
   * still be missing.
   */
  chatbotId?: string;
  /**
   * The address of the picture in the first request. No other character has it. If the answer got
   * lost, it shows whether the character exists.
   */
  askedWithImage?: string;
};

/**
 * The values of an open form, and of a draft. `picked` and `creation` are not part of the
 * character, so no request has them.
 */
export type OpenForm = ChatbotFormValues & { picked: PickedPictures; creation: Creation };

/**
 * The form of a new character before anybody writes something. Missing values are empty in the same
 * way as in `formValuesOf`: both are compared to find what was typed after a save without an
 * answer.
 */
export const emptyForm: OpenForm = {
  characterOrigin: null,
  chatbotImageUrl: '',
  gender: 'OTHER',
  characterName: '',
  age: '',
  job: '',
  description: '',
  backgroundStory: '',
  hashtagNameFields: [],
  hashtagNames: [],
  basicInfo: '',
  characteristic: '',
  speechPattern: '',
  initSituation: '',
  greetingMessage: '',
  sceneBackgroundImageUrl: '',
  likes: '',
  dislikes: '',
  birthday: '',
  additionalInfos: [],
  relationships: {},
  scope: 'PRIVATE',
  chattingCode: '',
  commentEnabled: false,
  chatbotCategoryIds: [],
  optionalChatbotImages: [],
  ageRestriction: 'MINOR_ALLOWED',
  picked: {},
  creation: {},
};

/** A sample of each value. A stored value is used only if it has the same shape. */
export const sampleValues: Required<ChatbotFormValues> = {
  ...emptyForm,
  characterOrigin: 'ORIGINAL_CHARACTER',
  chatbotImageUrl: '',
  backgroundStory: '',
  hashtagNameFields: [{ hashtagName: '' }],
  birthday: '',
  additionalInfos: [{ title: '', content: '' }],
  chattingCode: '',
  optionalChatbotImages: [''],
  ageRestriction: '',
  languageCode: 'ko',
  hashtagNames: [''],
  chatbotCategoryIds: [''],
};

export const hashtagFieldsOf = (names: readonly string[]) =>
  names.map((hashtagName) => ({ hashtagName }));

export const hashtagNamesOf = ({
  hashtagNameFields,
}: Pick<ChatbotFormValues, 'hashtagNameFields'>) =>
  hashtagNameFields.map(({ hashtagName }) => hashtagName);

/**
 * The values of a stored character's form when it opens. Fields that a person can change are never
 * undefined: if such a field were reset to undefined, it would still show the change.
 */
export function formValuesOf(chatbot: Chatbot): OpenForm {
  const { instructionInfos: sheet = {}, hashtagNames = [] } = chatbot;
  return {
    characterOrigin: chatbot.characterOrigin ?? null,
    chatbotImageUrl: chatbot.chatbotImageUrl ?? '',
    gender: chatbot.gender ?? 'OTHER',
    characterName: sheet.characterName ?? '',
    age: chatbot.age ?? '',
    job: chatbot.job ?? '',
    description: chatbot.description ?? '',
    backgroundStory: chatbot.backgroundStory ?? '',
    hashtagNameFields: hashtagFieldsOf(hashtagNames),
    hashtagNames,
    basicInfo: sheet.basicInfo ?? '',
    characteristic: sheet.characteristic ?? '',
    speechPattern: sheet.speechPattern ?? '',
    initSituation: chatbot.initSituation ?? '',
    greetingMessage: chatbot.greetingMessage ?? '',
    sceneBackgroundImageUrl: chatbot.sceneBackgroundImageUrl ?? '',
    likes: sheet.likes ?? '',
    dislikes: sheet.dislikes ?? '',
    birthday: chatbot.birthday ?? '',
    additionalInfos: sheet.additionalInfos ?? [],
    relationships: sheet.relationships ?? {},
    scope: chatbot.scope ?? 'PRIVATE',
    chattingCode: chatbot.chattingCode ?? '',
    commentEnabled: chatbot.commentEnabled ?? true,
    chatbotCategoryIds: chatbot.chatbotCategoryIds ?? [],
    optionalChatbotImages: chatbot.optionalChatbotImages,
    ageRestriction: chatbot.ageRestriction,
    languageCode: chatbot.languageCode,
    picked: {},
    creation: {},
  };
}
