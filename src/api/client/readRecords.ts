import type { Chatbot } from '../chatbots/contract';
import type { AnswerOf, Route } from '../contract';

/** The names of all lists that a record may lack. */
type OptionalLists<Type> = Type extends readonly (infer Item)[]
  ? OptionalLists<Item>
  : Type extends object
    ? {
        [Name in keyof Type]-?: OptionalLists<Type[Name]> | (IsOptionalList<Type[Name]> & Name);
      }[keyof Type]
    : never;
type IsOptionalList<Value> = undefined extends Value
  ? NonNullable<Value> extends readonly unknown[]
    ? unknown
    : never
  : never;

const isText = (value: unknown) => typeof value === 'string';

/**
 * What stands under these names in any record. Other fields are left as they are: in some of them
 * `null` has a meaning.
 */
const kinds: Record<OptionalLists<AnswerOf<Route>> | 'name', (value: unknown) => boolean> = {
  additionalInfos: Array.isArray,
  badges: Array.isArray,
  categoryIds: Array.isArray,
  chatbotCategoryIds: Array.isArray,
  hashtagNames: Array.isArray,
  ignoredEventIds: Array.isArray,
  likedBy: Array.isArray,
  name: isText,
  optionalChatbotImages: Array.isArray,
  photoUrls: Array.isArray,
  selectedReasons: Array.isArray,
  socialNetworks: Array.isArray,
  voicePreviews: Array.isArray,
};
const kindOf = new Map(Object.entries(kinds));

/** It names fields of a character, and holds a list of languages for each. */
const FIELD_LANGUAGES: keyof Chatbot = 'fixedTranslatedFields';

function leaveOutMisfits(value: unknown) {
  if (Array.isArray(value)) return value.forEach(leaveOutMisfits);
  if (typeof value !== 'object' || value === null) return;
  const fields = value as Record<string, unknown>;
  for (const name of Object.keys(fields)) {
    if (kindOf.get(name)?.(fields[name]) === false) delete fields[name];
    else if (name !== FIELD_LANGUAGES) leaveOutMisfits(fields[name]);
  }
}

/**
 * Reads JSON of the service. A list or a name that is `null`, or anything else, is left out: screens
 * are made for records that lack it, and would fail to draw any other value.
 */
export function readRecords(text: string): unknown {
  const records: unknown = JSON.parse(text);
  leaveOutMisfits(records);
  return records;
}
