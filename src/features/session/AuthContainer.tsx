import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { type ReactNode, useEffect, useState } from 'react';

import { useAuthUserId } from '@/api/session/authState';
import { sendForFirstScreen } from '@/api/session/sendForFirstScreen';
import { signInStageAtom } from '@/api/session/signIn';
import { useUserSubscription } from '@/api/session/useUserSubscription';

/**
 * Shows the app once it is known who is signed in, or when that takes too long. Keeps the person's
 * record up to date.
 */
export function AuthContainer({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const stage = useAtomValue(signInStageAtom);
  const [isRestoring, setRestoring] = useState(true);
  if (isRestoring && stage !== 'running') setRestoring(false);

  const userId = useAuthUserId();
  useUserSubscription({ userId });
  useEffect(() => {
    if (userId) sendForFirstScreen(queryClient);
  }, [queryClient, userId]);
  return isRestoring ? null : children;
}
