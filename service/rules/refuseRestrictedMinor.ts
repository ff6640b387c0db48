import type { User } from '../../src/api/users/contract';
import { Refusal } from '../requests/Refusal';
import { serviceSettings } from '../settings';

/** At night, minors may read on but neither make nor change things. */
export function refuseRestrictedMinor({ restrictedMode, identity }: User) {
  const isMinor = restrictedMode || (identity?.age !== undefined && identity.age < 18);
  if (serviceSettings.restrictedTime && isMinor) throw new Refusal(403, 'SOFT_RESTRICTED_TIME');
}
