import type { QueryClient } from '@tanstack/react-query';

import { afterInFront } from '@/platform/frontTime';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { withinLimit } from '@/platform/withinLimit';

import { signInAgain } from './renewSession';
import { withinSession } from './withinSession';

/** People leave the app for a code in a text message. */
const PATIENCE = 120_000;

/**
 * The app also opens after a start at which the publisher has signed nobody in. Whoever then wants
 * something of it is signed in there first. Tells whether they are.
 */
export async function signInFirst(queryClient: QueryClient, limit = PATIENCE): Promise<boolean> {
  if (TesselSDKService.isSignedIn) return true;
  return withinLimit(() => signInAgain(queryClient), limit, afterInFront).catch(() => false);
}

/** For calls of the publisher's SDK that need somebody. They fail as soon as the session ends. */
export const asSignedIn = <Answer>(
  queryClient: QueryClient,
  call: () => Promise<Answer>,
  limit?: number,
): Promise<Answer> =>
  withinSession(
    signInFirst(queryClient, limit).then((isIn) => {
      if (!isIn) throw new Error('The publisher has signed nobody in');
      return call();
    }),
  );
