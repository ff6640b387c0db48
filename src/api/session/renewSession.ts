import type { QueryClient } from '@tanstack/react-query';

import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { reportError } from '@/platform/reportError';
import { withinLimit } from '@/platform/withinLimit';

import { isTurnedAway } from '../client/ApiError';
import { getAuthUser } from './authState';
import { atSessionEnd } from './endSession';
import { ownDeletion } from './ownDeletion';
import { introduce, letIn, refuse, signInUnderWay } from './signIn';

const ANSWER_LIMIT = 10_000;
const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 300_000;

/**
 * The outcome of a renewal holds for some time, longer each time: if the service refuses the new token
 * as well, each refused request would sign the person in again.
 */
const start = { outcome: Promise.resolve(false), pause: FIRST_PAUSE, nextAt: 0 };
let last = start;

/**
 * Signs the person in again to get a new token, and tells whether they are in. They notice nothing
 * unless the publisher asks them something. Their session ends only if the sign-in itself is refused,
 * not when the service goes on refusing some request.
 */
export async function renewSession(queryClient: QueryClient): Promise<boolean> {
  const signingIn = signInUnderWay();
  if (signingIn) return signingIn;
  if (Date.now() >= last.nextAt) {
    const pause = Math.min(last.pause * 2, LONGEST_PAUSE);
    last = { outcome: renew(queryClient), pause, nextAt: Date.now() + last.pause };
    atSessionEnd(() => (last = start));
  }
  return last.outcome;
}

async function renew(queryClient: QueryClient): Promise<boolean> {
  const id = getAuthUser()?.id;
  // The publisher would ask for another account while the notice of the deletion is up.
  if (!id || ownDeletion.isUnderWay()) return false;
  try {
    await TesselSDKService.start();
    const login = await TesselSDKService.login();
    const user = await withinLimit(() => introduce(login), ANSWER_LIMIT);
    if (getAuthUser()?.id !== id) return false;
    return await letIn(queryClient, login, user);
  } catch (error) {
    reportError('A session could not be renewed', error);
    if (isTurnedAway(error)) await refuse(queryClient, error);
    return false;
  }
}
