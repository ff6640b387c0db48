import type { UserMultiProfile } from '@/api/personas/contract';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import type { Texts } from '@/i18n/texts';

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

/** What a person is told of a form that cannot be saved: one sentence, about the last field at fault. */
export function personaComplaint(
  values: PersonaValues,
  limitName: 'short' | 'long',
  texts: Texts,
): string | undefined {
  const isTooLong = (field: keyof typeof personaLimits) =>
    values[field].length > personaLimits[field][limitName];
  const tooLong = (field: keyof typeof personaLimits) =>
    fillPlaceholders(
      texts[
        field === 'speechPattern'
          ? 'create_character.speech_pattern.error'
          : 'create_character.additional_info.title.error.max_length'
      ],
      personaLimits[field][limitName],
    );
  if (!values.name) return texts['create_character.error.required'];
  if (isTooLong('name')) return tooLong('name');
  const field = (['speechPattern', 'basicInfo', 'job', 'age'] as const).find(isTooLong);
  return field && tooLong(field);
}
