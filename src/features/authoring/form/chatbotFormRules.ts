import type { FieldErrors, Resolver } from 'react-hook-form';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { isBlank } from '@/i18n/isBlank';
import type { LanguageCode } from '@/i18n/languages';
import type { TextKey, Texts } from '@/i18n/texts';
import { textLimitIn } from '@/ui/controls/useTextLimit';

import type { OpenForm } from './chatbotFormValues';

/** The greatest length of each text. "short" is for languages that need fewer characters. */
export const CHATBOT_FORM_MAX_LENGTH = {
  characterName: { short: 15, long: 20 },
  age: { short: 15, long: 20 },
  job: { short: 15, long: 20 },
  description: { short: 80, long: 100 },
  backgroundStory: 1000,
  basicInfo: 1000,
  characteristic: 1000,
  speechPattern: 1000,
  initSituation: { short: 800, long: 1000 },
  greetingMessage: { short: 800, long: 1000 },
  likes: { short: 50, long: 70 },
  dislikes: { short: 50, long: 70 },
} as const;

export type LimitedField = keyof typeof CHATBOT_FORM_MAX_LENGTH;

export const MAX_ADDITIONAL_INFOS = 10;
export const ADDITIONAL_INFO_MAX_LENGTH = { title: 30, content: 500 } as const;

const tooLong: Record<LimitedField, TextKey> = {
  characterName: 'create_character.character_name.error',
  age: 'create_character.character_age.error',
  job: 'create_character.character_job.error',
  description: 'create_character.character_description.error',
  backgroundStory: 'create_character.character_backgroundStory.error',
  basicInfo: 'create_character.basic_info.error',
  characteristic: 'create_character.characteristic.error',
  speechPattern: 'create_character.speech_pattern.error',
  initSituation: 'create_character.initialSituation.error',
  greetingMessage: 'create_character.greetingmessage.error',
  likes: 'create_character.likes.error',
  dislikes: 'create_character.dislikes.error',
};

const requiredFields = [
  'characterOrigin',
  'characterName',
  'age',
  'job',
  'basicInfo',
  'characteristic',
  'speechPattern',
  'scope',
] as const;

/** If several fields are wrong, the person reads about the first one in this order. */
export const CHATBOT_FORM_TOAST_ORDER = [
  'characterName',
  'characterOrigin',
  'basicInfo',
  'characteristic',
  'speechPattern',
  'age',
  'job',
  'description',
  'backgroundStory',
  'initSituation',
  'greetingMessage',
  'likes',
  'dislikes',
] as const;

/** If several fields are wrong, the form scrolls to the first one in this order. */
export const CHATBOT_FORM_SCROLL_ORDER = [
  'chatbotImageUrl',
  'characterName',
  'characterOrigin',
  'age',
  'birthday',
  'job',
  'description',
  'basicInfo',
  'characteristic',
  'speechPattern',
  'backgroundStory',
  'initSituation',
  'greetingMessage',
  'likes',
  'dislikes',
  'additionalInfos',
  'chattingCode',
] as const;

/** A field to which the form can scroll. Each of the additional facts counts as a field. */
export type ShownField = (typeof CHATBOT_FORM_SCROLL_ORDER)[number] | `additionalInfos.${number}`;

/**
 * A field that the form should show. Each time it is a new object, so that the same field can be
 * shown again.
 */
export type WantedField = { field: ShownField };

type Fault = { type: string; message: string };

function infoFaults({ title, content }: OpenForm['additionalInfos'][number], texts: Texts) {
  const faultOf = (text: string, limit: number, key: TextKey): Fault | undefined =>
    text.length > limit
      ? { type: 'maxLength', message: fillPlaceholders(texts[key], limit) }
      : undefined;
  const limits = ADDITIONAL_INFO_MAX_LENGTH;
  const faults = {
    title: faultOf(title, limits.title, 'create_character.additional_info.title.error.max_length'),
    content: faultOf(
      content,
      limits.content,
      'create_character.additional_info.content.error.max_length',
    ),
  };
  return faults.title || faults.content ? faults : undefined;
}

/**
 * Finds out what is wrong with a character. It checks all values, since the fields of a closed card
 * are not mounted and can't check themselves.
 */
export function chatbotFormErrors(
  values: OpenForm,
  language: LanguageCode,
  texts: Texts,
): FieldErrors<OpenForm> {
  const faults: Record<string, Fault | unknown[]> = {};
  for (const name of Object.keys(tooLong) as LimitedField[]) {
    const limit = textLimitIn(language, CHATBOT_FORM_MAX_LENGTH[name]);
    if ((values[name]?.length ?? 0) <= limit) continue;
    faults[name] = { type: 'maxLength', message: fillPlaceholders(texts[tooLong[name]], limit) };
  }
  for (const name of requiredFields) {
    if (!values[name]) faults[name] = { type: 'required', message: '' };
  }
  if (!faults.characterName && isBlank(values.characterName)) {
    faults.characterName = { type: 'blank', message: texts['chatbotSetting.name.placeholder'] };
  }
  if (values.chattingCode && !/^[0-9]{4}$/.test(values.chattingCode)) {
    faults.chattingCode = { type: 'pattern', message: texts['create_character.code.error'] };
  }
  const infos = values.additionalInfos.map((info) => infoFaults(info, texts));
  if (infos.some(Boolean)) faults.additionalInfos = infos;
  return faults as FieldErrors<OpenForm>;
}

export const chatbotFormResolver =
  (language: LanguageCode, texts: Texts): Resolver<OpenForm> =>
  (values) => {
    const errors = chatbotFormErrors(values, language, texts);
    return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
  };

/**
 * What the person reads about the errors, and the field to which the form scrolls. Some errors have
 * no sentence.
 */
export function complaintOf(errors: FieldErrors<OpenForm>, texts: Texts) {
  const told = CHATBOT_FORM_TOAST_ORDER.find((name) => errors[name]);
  const field: ShownField | undefined = CHATBOT_FORM_SCROLL_ORDER.find((name) => errors[name]);
  const infos = (errors.additionalInfos ?? []) as readonly unknown[];
  return {
    message: told && (errors[told]?.message || texts['create_character.error.required']),
    field: field === 'additionalInfos' ? (`${field}.${infos.findIndex(Boolean)}` as const) : field,
  };
}
