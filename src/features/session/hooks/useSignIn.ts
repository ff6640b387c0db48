import { useEffect, useState } from 'react';

import { setAuthUser } from '@/api/session/authState';
import { authUser } from '@/api/session/requests';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { useStorage } from '@/platform/useStorage';

const sessionKeys = ['cnTesselUid', 'cnTesselToken', 'cnTesselIdp'];

/** Signs in through the publisher's SDK; a session stored earlier is taken up by itself. */
export function useSignIn() {
  const storage = useStorage();
  const [isBusy, setBusy] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  async function signIn() {
    setBusy(true);
    setFailed(false);
    try {
      await TesselSDKService.start();
      const { tesselId, identityToken, idp } = await TesselSDKService.login();
      const user = await authUser({ userId: tesselId, identityToken, idp });
      await storage.multiSet([
        { key: 'cnTesselUid', value: tesselId },
        { key: 'cnTesselToken', value: identityToken },
        { key: 'cnTesselIdp', value: idp },
      ]);
      setAuthUser(user);
    } catch (error) {
      console.error('[SignIn]', error);
      setFailed(true);
    } finally {
      setBusy(false);
    }
  }

  useEffect(() => {
    void storage.multiGet(sessionKeys).then((pairs) => {
      if (pairs.length > 0 && pairs.every(([, text]) => text)) void signIn();
    });
    // Once, at the start.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return { signIn, isBusy, hasFailed };
}
