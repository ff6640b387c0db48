import { reportError } from '@/platform/reportError';

import { deleteAccount } from './deleteAccount';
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
      await showNotice().catch((error: unknown) =>
        reportError('The notice of a withdrawal failed', error),
      );
      await logout();
    } finally {
      ownDeletion.end();
    }
  };
}
