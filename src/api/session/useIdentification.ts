import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';

import type { User } from '../users/contract';
import { useAuthUser } from './authState';
import { updateIdentity } from './requests';

const ADULT_AGE = 18;

const ageOf = (user: User | null) => user?.identity?.age ?? 0;

/** Whose age is not known counts as an adult. */
export const isMinor = (user: User | null) => ageOf(user) > 0 && ageOf(user) < ADULT_AGE;

/** Whether the person passed the real-name check, and the way to it. */
export function useIdentification() {
  const user = useAuthUser();
  const isIdentified = ageOf(user) > 0;
  const isAdult = isIdentified && !isMinor(user);

  async function handleIdentify() {
    if (isAdult || !user) return;
    const { identityToken } = await TesselSDKService.authRealName();
    if (!identityToken) throw new Error('Identity token is not found');
    await updateIdentity({ identityToken });
  }

  return { isIdentified, isAdult, handleIdentify };
}
