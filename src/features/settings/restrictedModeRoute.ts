import { isMinor } from '@/api/session/useIdentification';
import type { User } from '@/api/users/contract';

/**
 * If the mode is locked, only the operators can end it. Minors can switch it off when they are old
 * enough.
 */
const mustStayRestricted = (user: User) =>
  Boolean(user.restrictedMode && (user.restrictedModeLockedByGM || isMinor(user)));

/** The screen for a person who wants to see or change the minor mode. */
export function restrictedModeRoute(user: User) {
  if (mustStayRestricted(user)) return 'RestrictedModeSettingsNotAllowed';
  return user.restrictedModePasswordHash ? 'RestrictedMode' : 'RestrictedModePasswordRegister';
}
