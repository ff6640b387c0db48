import { isMinor } from '@/api/session/useIdentification';
import type { User } from '@/api/users/contract';

/** Only an operator ends a mode that is locked, and a minor grows out of it. */
export const mustStayRestricted = (user: User) =>
  Boolean(user.restrictedMode && (user.restrictedModeLockedByGM || isMinor(user)));

/** The screen that a person needs who wants to see or change the minor mode. */
export function restrictedModeRoute(user: User) {
  if (mustStayRestricted(user)) return 'RestrictedModeSettingsNotAllowed';
  return user.restrictedModePasswordHash ? 'RestrictedMode' : 'RestrictedModePasswordRegister';
}
