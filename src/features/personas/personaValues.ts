import type { UserMultiProfile } from '@/api/personas/contract';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import type { LanguageCode } from '@/i18n/languages';
import type { Texts } from '@/i18n/texts';
import { textLimitIn } from '@/ui/controls/useTextLimit';

export type PersonaValues = Required<Omit<UserMultiProfile, 'id'>>;

/** "short" is for languages that say more in fewer characters. */
export const personaLimits = {
  name: { short: 15, long: 20 },
  age: { short: 15, long: 20 },
  job: { short: 15, long: 20 },
  basicInfo: { short: 500, long: 700 },
  speechPattern: { short: 500, long: 700 },
} as const;

export const personaValuesOf = (persona?: UserMultiProfile | null): PersonaValues => ({
  name: '',
  gender: 'OTHER',
  profileImageUrl: '',
  age: '',
  job: '',
  basicInfo: '',
  speechPattern: '',
  ...persona,
});

/**
 * The sentence that a person sees about a form that cannot be saved. Only the last wrong field is
 * mentioned.
 */
export function personaComplaint(
  values: PersonaValues,
  language: LanguageCode,
  texts: Texts,
): string | undefined {
  const limitOf = (field: keyof typeof personaLimits) =>
    textLimitIn(language, personaLimits[field]);
  const isTooLong = (field: keyof typeof personaLimits) => values[field].length > limitOf(field);
  const tooLong = (field: keyof typeof personaLimits) =>
    fillPlaceholders(
      texts[
        field === 'speechPattern'
          ? 'create_character.speech_pattern.error'
          : 'create_character.additional_info.title.error.max_length'
      ],
      limitOf(field),
    );
  if (!values.name) return texts['create_character.error.required'];
  if (isTooLong('name')) return tooLong('name');
  const field = (['speechPattern', 'basicInfo', 'job', 'age'] as const).find(isTooLong);
  return field && tooLong(field);
}
