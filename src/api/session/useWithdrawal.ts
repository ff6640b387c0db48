import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';

import { ownDeletion } from './ownDeletion';
import { deleteMe } from './requests';
import { useLogout } from './useLogout';

/**
 * Deletes the account for good. Fails when the service keeps it; from then on nothing fails: the
 * notice shows, and however it closes, the person is signed out.
 */
export function useWithdrawal() {
  const logout = useLogout();

  return async function withdraw(showNotice: () => Promise<unknown>): Promise<void> {
    ownDeletion.begin();
    try {
      await deleteMe().catch((error: unknown) => {
        // The answer was lost, but the service has told us that the account is gone.
        if (!ownDeletion.isPushed()) throw error;
      });
      await TesselSDKService.logout().catch((error: unknown) => console.error('error', error));
      await showNotice().catch((error: unknown) => console.error('error', error));
      await logout();
    } finally {
      ownDeletion.end();
    }
  };
}
