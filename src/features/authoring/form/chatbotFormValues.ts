import type {
  CharacterOrigin,
  Chatbot,
  ChatbotScope,
  InstructionInfos,
} from '@/api/chatbots/contract';
import type { PickedImage } from '@/features/device';
import type { LanguageCode } from '@/i18n/languages';

export const MAX_HASHTAG_COUNT = 5;

/** A character as it is being written: all fields side by side, the texts never absent. */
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

/** Pictures from the phone that have no address of the service yet. */
export type PickedPictures = { [Field in PictureField]?: PickedImage };

/** How far the making of a new character has come. */
export type Creation = {
  /** It is there, and waits for the fields that the first request does not carry. */
  chatbotId?: string;
  /**
   * The picture with which the character was asked for. No other one has this address, so it tells
   * whether the character is there when no answer came.
   */
  askedWithImage?: string;
};

/** What an open form holds beside the character itself, and neither a draft nor a save shows. */
export type OpenForm = ChatbotFormValues & { picked: PickedPictures; creation: Creation };

/**
 * The form of a new character before anything is written. What it lacks is empty in the same way as in
 * `formValuesOf`: the two are compared to find what was typed after a save without an answer.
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

/** One of each value, to tell whether a stored one has its shape. */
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
 * The values with which the form of a stored character opens. What a person can change is never
 * undefined: a field that is set back to that goes on showing the change.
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
