import type { User } from '../../src/api/users/contract';
import { Refusal } from '../requests/Refusal';
import { serviceSettings } from '../settings';

const ADULT_AGE = 18;

/** Whose age is not known counts as an adult. */
export function isMinor({ identity }: Pick<User, 'identity'>): boolean {
  const age = identity?.age ?? 0;
  return age > 0 && age < ADULT_AGE;
}

const refusal = () => new Refusal(403, 'SOFT_RESTRICTED_TIME');

/** At night, minors may read on but neither make nor change things. */
export function refuseRestrictedMinor(caller: User) {
  if (serviceSettings.restrictedTime && (caller.restrictedMode || isMinor(caller))) throw refusal();
}

/** In the minor mode characters are not written at any hour. */
export function refuseAuthorInMinorMode(caller: User) {
  if (caller.restrictedMode) throw refusal();
}
