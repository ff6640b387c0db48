import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { reportError } from '@/platform/reportError';
import { withinLimit } from '@/platform/withinLimit';

import { deleteAccount } from './deleteAccount';
import { SDK_LIMIT } from './endSession';
import { ownDeletion } from './ownDeletion';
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
      await deleteAccount();
      await withinLimit(() => TesselSDKService.logout(), SDK_LIMIT).catch((error: unknown) =>
        reportError('The publisher could not sign out', error),
      );
      await showNotice().catch((error: unknown) =>
        reportError('The notice of a withdrawal failed', error),
      );
      await logout();
    } finally {
      ownDeletion.end();
    }
  };
}
