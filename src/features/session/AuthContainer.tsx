import { type ReactNode, useEffect, useState } from 'react';

import { jsonStorage } from '@/platform/useStorage';

import { openSession } from './openSession';

const sessionKeys = ['cnTesselUid', 'cnTesselToken', 'cnTesselIdp'];

async function restoreSession() {
  const pairs = await jsonStorage.multiGet(sessionKeys);
  if (pairs.length > 0 && pairs.every(([, text]) => text)) await openSession();
}

/** Brings back the person who was signed in, and shows the app when that is settled. */
export function AuthContainer({ children }: { children: ReactNode }) {
  const [isRestoring, setRestoring] = useState(true);
  useEffect(() => {
    restoreSession()
      .catch((error: unknown) => console.error('Authentication failed:', error))
      .finally(() => setRestoring(false));
  }, []);
  return isRestoring ? null : children;
}
