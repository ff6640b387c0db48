import type { UserMultiProfile } from '@/api/personas/contract';

export type PersonaValues = Required<Omit<UserMultiProfile, 'id'>>;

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
  name: '',
  speechPattern: '',
  basicInfo: '',
  job: '',
  age: '',
  gender: 'OTHER',
  profileImageUrl: '',
  ...persona,
});
