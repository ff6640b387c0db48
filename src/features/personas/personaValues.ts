import type { UserMultiProfile } from '@/api/personas/contract';
import type { NewPersona } from '@/api/personas/findMade';

/** `others` are those that were there when the form of a new one was opened. */
export type PersonaValues = Required<Omit<UserMultiProfile, 'id'>> & Pick<NewPersona, 'others'>;

/** "short" is for languages that say more in fewer characters. */
export const personaLimits = {
  name: { short: 15, long: 20 },
  age: { short: 15, long: 20 },
  job: { short: 15, long: 20 },
  basicInfo: { short: 500, long: 700 },
  speechPattern: { short: 500, long: 700 },
} as const;

/** In the order in which faults are told: the long texts first, as they hold the most work. */
export const personaValuesOf = (persona?: UserMultiProfile | null): PersonaValues => ({
  name: persona?.name ?? '',
  speechPattern: persona?.speechPattern ?? '',
  basicInfo: persona?.basicInfo ?? '',
  job: persona?.job ?? '',
  age: persona?.age ?? '',
  gender: persona?.gender ?? 'OTHER',
  profileImageUrl: persona?.profileImageUrl ?? '',
});

/** Under this name the phone keeps the form of a persona; without an id, that of a new one. */
export const personaFormName = (id = 'new') => `persona-${id}`;
