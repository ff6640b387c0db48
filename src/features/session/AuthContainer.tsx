import { useAtomValue } from 'jotai';
import { type ReactNode, useEffect, useState } from 'react';

import { useAuthUserId } from '@/api/session/authState';
import { useUserSubscription } from '@/api/session/useUserSubscription';

import { restoreSession, signInStageAtom } from './signIn';

/** Shows the app once it is settled, or takes too long, who is signed in. Keeps their record live. */
export function AuthContainer({ children }: { children: ReactNode }) {
  const stage = useAtomValue(signInStageAtom);
  const [isRestoring, setRestoring] = useState(true);
  if (isRestoring && stage !== 'running') setRestoring(false);

  useEffect(() => void restoreSession(), []);
  useUserSubscription({ userId: useAuthUserId() });
  return isRestoring ? null : children;
}
