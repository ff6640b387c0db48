import { atom, getDefaultStore } from 'jotai';

import { isTurnedAway } from '@/api/client/ApiError';
import { setAuthUser } from '@/api/session/authState';
import { authUser } from '@/api/session/requests';
import { AnalyticsService } from '@/platform/AnalyticsService';
import type { SdkLogin } from '@/platform/publisher-sdk/nativeModule';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { jsonStorage } from '@/platform/useStorage';

/** `overdue`: the attempt goes on, but the person may begin another one in its place. */
type SignInStage = 'idle' | 'running' | 'overdue' | 'failed';

/** The app starts by bringing back who was signed in. */
export const signInStageAtom = atom<SignInStage>('running');

type Steps = { sdkStarted?: () => void; answered?: () => void };

const PATIENCE = 10_000;
const sessionKeys = ['cnTesselUid', 'cnTesselToken', 'cnTesselIdp'];

const store = getDefaultStore();

function withinPatience<Answer>(question: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), PATIENCE);
    question.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** The publisher's login would otherwise bring the same account again, silently and for ever. */
async function forgetAccount() {
  await jsonStorage.multiRemove(sessionKeys);
  await TesselSDKService.logout().catch((error: unknown) => console.error('Logout error:', error));
}

async function introduce({ tesselId, identityToken, idp }: SdkLogin, { answered }: Steps) {
  const user = await authUser({ userId: tesselId, identityToken, idp });
  answered?.();
  if (!user) throw new Error('Failed to get user info');
  await AnalyticsService.identify({ userId: tesselId, token: identityToken });
  return user;
}

let newest = 0;

/**
 * One attempt to sign in at the publisher and the service. A person may take their time in the
 * publisher's dialog: their answer counts unless they have begun another attempt since.
 */
export async function signIn(steps: Steps = {}): Promise<void> {
  const attempt = ++newest;
  const enter = (stage: SignInStage) => {
    if (attempt === newest) store.set(signInStageAtom, stage);
  };
  enter('running');
  const timer = setTimeout(() => enter('overdue'), PATIENCE);
  try {
    await TesselSDKService.start();
    steps.sdkStarted?.();
    const login = await TesselSDKService.login();
    if (attempt !== newest) return;
    const user = await withinPatience(introduce(login, steps));
    if (attempt !== newest) return;
    // The first screens ask the service at once, and requests read the token from storage.
    await jsonStorage.multiSet([
      { key: 'cnTesselUid', value: login.tesselId },
      { key: 'cnTesselToken', value: login.identityToken },
      { key: 'cnTesselIdp', value: login.idp },
    ]);
    setAuthUser({ ...user, isAnonymous: false, signInMethod: login.idp });
    AnalyticsService.track('account_login');
    enter('idle');
  } catch (error) {
    if (isTurnedAway(error)) await forgetAccount();
    enter('failed');
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

/** Brings back who was signed in when the app was closed. */
export async function restoreSession(): Promise<void> {
  const stored = await jsonStorage.multiGet(sessionKeys);
  if (stored.length === 0 || stored.some(([, text]) => !text)) {
    return store.set(signInStageAtom, 'idle');
  }
  try {
    await signIn();
  } catch (error) {
    console.error('Authentication failed:', error);
    // Nobody is remembered any more, so the sign-in begins afresh.
    if (isTurnedAway(error)) store.set(signInStageAtom, 'idle');
  }
}
