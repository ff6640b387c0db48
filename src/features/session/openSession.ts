import { setAuthUser } from '@/api/session/authState';
import { authUser } from '@/api/session/requests';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { jsonStorage } from '@/platform/useStorage';

/** Signs in at the publisher and the service, and keeps what the next start needs. */
export async function openSession() {
  await TesselSDKService.start();
  const { tesselId, identityToken, idp } = await TesselSDKService.login();
  const user = await authUser({ userId: tesselId, identityToken, idp });
  if (!user) throw new Error('Failed to get user info');
  await AnalyticsService.identify({ userId: tesselId, token: identityToken });
  // The first screens ask the service at once, and requests read the token from storage.
  await jsonStorage.multiSet([
    { key: 'cnTesselUid', value: tesselId },
    { key: 'cnTesselToken', value: identityToken },
    { key: 'cnTesselIdp', value: idp },
  ]);
  setAuthUser({ ...user, isAnonymous: false });
  AnalyticsService.track('account_login');
}
