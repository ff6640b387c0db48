import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';

import { useAuthUser } from './authState';
import { updateIdentity } from './requests';

const ADULT_AGE = 18;

/** Whether the person passed the real-name check, and the way to it. */
export function useIdentification() {
  const user = useAuthUser();
  const age = user?.identity?.age ?? 0;
  const isAdult = age >= ADULT_AGE;

  async function handleIdentify() {
    if (isAdult || !user) return;
    const { identityToken } = await TesselSDKService.authRealName();
    if (!identityToken) throw new Error('Identity token is not found');
    await updateIdentity({ identityToken });
  }

  return { isIdentified: age > 0, isAdult, handleIdentify };
}
