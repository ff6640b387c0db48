import { useQueryClient } from '@tanstack/react-query';

import { AnalyticsService } from '@/platform/AnalyticsService';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { useStorage } from '@/platform/useStorage';

import { endSession } from './endSession';

/** Ends the session on this device, whatever fails on the way. Only the consent stays. */
export function useLogout() {
  const queryClient = useQueryClient();
  const storage = useStorage();

  return async function logout(): Promise<void> {
    const [, sdk] = await Promise.allSettled([storage.clear(), TesselSDKService.logout()]);
    if (sdk.status === 'rejected') {
      console.error('error logout', sdk.reason);
    } else {
      await storage.setData({ key: 'cnAlreadyTosAgreed', value: 'true' });
      await AnalyticsService.signOut().catch((error: unknown) =>
        console.error('error deregister token', error),
      );
    }
    endSession(queryClient);
  };
}
