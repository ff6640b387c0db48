import type { Chatbot } from '../chatbots/contract';
import type { AnswerOf, Route } from '../contract';

/** Each field of a record, and of the records in it: its name and its type. */
type FieldsOf<Type> = Type extends readonly (infer Item)[]
  ? FieldsOf<Item>
  : Type extends object
    ? { [Name in keyof Type]-?: [Name, Type[Name]] | FieldsOf<Type[Name]> }[keyof Type]
    : never;

type NamesOfLists<Field> = Field extends [infer Name, infer Value]
  ? undefined extends Value
    ? NonNullable<Value> extends readonly unknown[]
      ? Name
      : never
    : never
  : never;

type NamesOfNullable<Field> = Field extends [infer Name, infer Value]
  ? unknown extends Value
    ? never
    : null extends Value
      ? Name
      : never
  : never;

type AnyField = FieldsOf<AnswerOf<Route>>;

/** Here `null` has a meaning. As in `kinds`, the compiler asks for each such name of the contract. */
const nullable: Record<NamesOfNullable<AnyField>, true> = {
  bookmarkedAt: true,
  fixedIntimacyLevel: true,
  pinnedAt: true,
  userChatbotId: true,
};
const nullableNames = new Set(Object.keys(nullable));

const isText = (value: unknown) => typeof value === 'string';

/** What stands under these names in any record: the lists that it may lack, and names. */
const kinds: Record<NamesOfLists<AnyField> | 'name', (value: unknown) => boolean> = {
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

const isMisfit = (name: string, value: unknown) =>
  value === null ? !nullableNames.has(name) : kindOf.get(name)?.(value) === false;

/** In place, since it is done with each answer: copies of long lists would cost more than reading them. */
function clearMisfits(value: unknown) {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value)) {
    for (let at = value.length - 1; at >= 0; at -= 1) {
      if (value[at] === null) value.splice(at, 1);
      else clearMisfits(value[at]);
    }
    return;
  }
  const fields = value as Record<string, unknown>;
  for (const name of Object.keys(fields)) {
    if (isMisfit(name, fields[name])) fields[name] = undefined;
    else if (name !== FIELD_LANGUAGES) clearMisfits(fields[name]);
  }
}

/**
 * Reads JSON of the service. Screens are made for records that lack a field, and would fail to draw a
 * `null` in its place, or anything but a list where one belongs. So such a field becomes undefined. It
 * stays in the record: laid over an older one, it takes the old value away. An item of a list that is
 * `null` is left out.
 */
export function readRecords(text: string): unknown {
  const records: unknown = JSON.parse(text);
  clearMisfits(records);
  return records;
}
