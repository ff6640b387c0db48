import type { QueryClient } from '@tanstack/react-query';
import { atom, getDefaultStore } from 'jotai';

import { after } from '@/platform/after';
import { AnalyticsService } from '@/platform/AnalyticsService';
import type { SdkLogin } from '@/platform/publisher-sdk/nativeModule';
import { isCancelled } from '@/platform/publisher-sdk/TesselSDKError';
import { jsonStorage } from '@/platform/useStorage';
import { withinLimit } from '@/platform/withinLimit';

import { ApiError, isMissing, isTurnedAway, SessionEnded } from '../client/ApiError';
import { httpClient } from '../client/HttpClient';
import { isOnline } from '../client/isOnline';
import type { User } from '../users/contract';
import { receiveOwnUser } from '../users/patch';
import { askPublisher } from './askPublisher';
import { getAuthUser } from './authState';
import { endSession, sessionHasEnded, turnAway, wipeDevice } from './endSession';
import { ownDeletion } from './ownDeletion';
import { authUser } from './requests';
import { sendForFirstScreen } from './sendForFirstScreen';

/**
 * `overdue`: the attempt goes on, but the person may start another one instead. `offline`: it has
 * failed because there is no network. `closed`: the person has closed the publisher's dialog.
 * `turnedAway`: the service has refused a person whose unfinished work is on this device.
 */
type SignInStage = 'idle' | 'running' | 'overdue' | 'offline' | 'closed' | 'turnedAway' | 'failed';

/** "running" from the beginning, since the app first tries to restore the last session. */
export const signInStageAtom = atom<SignInStage>('running');

type Steps = { sdkStarted?: () => void; answered?: () => void };

/**
 * After this many milliseconds, the person may start another attempt. If they do this while one is
 * still under way, the next one gets twice the time. Otherwise, people with a slow connection who
 * always start again would never get in.
 */
const FIRST_PATIENCE = 10_000;
const LONGEST_PATIENCE = 40_000;
const ANSWER_LIMIT = 30_000;
/**
 * People may leave the publisher's dialog to read a code in a text message, and come back to it.
 */
const LONGEST_DIALOG = 300_000;
/**
 * The limit if the app is covered meanwhile. It is shorter, since people can do nothing else, and a
 * sign-in may never end.
 */
export const LONGEST_COVERED_DIALOG = 30_000;

const store = getDefaultStore();

/**
 * Signs the person in at the service with the publisher's login. It must not happen while they are
 * deleting their account, since the service would make a new one.
 */
export async function introduce(login: SdkLogin, answered?: () => void): Promise<User> {
  if (ownDeletion.isUnderWay()) throw new SessionEnded('The account is being deleted');
  const { tesselId, identityToken, idp } = login;
  const user = await authUser({ userId: tesselId, identityToken, idp });
  answered?.();
  if (!user?.id) throw new Error('Failed to get user info');
  await AnalyticsService.identify({ userId: tesselId, token: identityToken });
  return { ...user, isAnonymous: false, signInMethod: idp };
}

/**
 * Deletes the data of another person, since the publisher may have changed the account while the
 * app was closed.
 */
async function wipeForeignData(queryClient: QueryClient, { tesselId }: SdkLogin) {
  const known = await jsonStorage.getData('cnTesselUid');
  if (typeof known !== 'string' || !known || known === tesselId) return;
  queryClient.clear();
  await wipeDevice();
  await jsonStorage.setData({ key: 'cnAlreadyTosAgreed', value: 'true' });
}

const storeLogin = ({ tesselId, identityToken, idp }: SdkLogin) =>
  jsonStorage.multiSet([
    { key: 'cnTesselUid', value: tesselId },
    { key: 'cnTesselToken', value: identityToken },
    { key: 'cnTesselIdp', value: idp },
  ]);

/**
 * Opens the app for a person whom the publisher and the service have accepted. False if the person
 * has signed out meanwhile. Also false if somebody else is signed in: then the publisher has
 * changed the account, and that session ends.
 */
export async function letIn(queryClient: QueryClient, login: SdkLogin, user: User) {
  const before = getAuthUser();
  await wipeForeignData(queryClient, login);
  // The first screens send requests at once, which read the token from the storage.
  await storeLogin(login);
  const shown = getAuthUser();
  if (before && !shown) return false;
  if (shown && shown.id !== user.id) {
    await endSession(queryClient);
    return false;
  }
  // A sign-out has deleted the host from the device, and the next start of the app may need it.
  void httpClient.saveHost();
  if (!shown) sendForFirstScreen(queryClient);
  receiveOwnUser(queryClient, user);
  return true;
}

/**
 * Ends the session of a person whom the service has refused. Resolves to whether the sign-in screen
 * says that their unfinished work is kept. If the account is gone, the work is deleted, too.
 */
export async function endRefusedSession(
  queryClient: QueryClient,
  refusal: ApiError,
): Promise<boolean> {
  const isKnown = (await jsonStorage.getData('cnTesselUid')) !== null;
  if (isMissing(refusal) || !isKnown) {
    await endSession(queryClient);
    return false;
  }
  // This comes first, since the sign-in screen opens as soon as nobody is signed in.
  store.set(signInStageAtom, 'turnedAway');
  await turnAway(queryClient);
  return true;
}

export async function stageAfter(error: unknown): Promise<SignInStage> {
  if (isCancelled(error)) return 'closed';
  return error instanceof ApiError || (await isOnline()) ? 'failed' : 'offline';
}

let newest = 0;
let patience = FIRST_PATIENCE;
let underWay: Promise<boolean> | undefined;

/** The sign-in that is under way. It resolves to whether the person is then signed in. */
export const signInUnderWay = () => underWay;

/**
 * The publisher may show a dialog during a sign-in, and there must not be a second one. So
 * everything that needs a sign-in waits for this attempt.
 */
export function shareSignIn(attempt: Promise<boolean>): Promise<boolean> {
  const outcome = withinLimit(() => attempt, LONGEST_DIALOG).catch(() => false);
  underWay = outcome;
  void outcome.then(() => {
    if (underWay === outcome) underWay = undefined;
  });
  return outcome;
}

/** Ignores the result of the attempt that is under way. */
export function giveUpSignIn() {
  newest += 1;
  underWay = undefined;
}

/**
 * Tries once to sign the person in at the publisher and the service. People may take their time in
 * the publisher's dialog: the result counts unless they have started another attempt since.
 */
export function signIn(queryClient: QueryClient, steps: Steps = {}): Promise<void> {
  const attempt = attemptSignIn(queryClient, steps);
  void shareSignIn(attempt.then(() => getAuthUser() !== null));
  return attempt;
}

async function attemptSignIn(queryClient: QueryClient, steps: Steps): Promise<void> {
  const attempt = ++newest;
  const enter = (stage: SignInStage) => {
    // Meanwhile, the stored session may have opened the app.
    if (attempt === newest) store.set(signInStageAtom, getAuthUser() ? 'idle' : stage);
  };
  const isInPlace = store.get(signInStageAtom) === 'overdue';
  patience = isInPlace ? Math.min(patience * 2, LONGEST_PATIENCE) : FIRST_PATIENCE;
  enter('running');
  const callOff = after(patience, () => enter('overdue'));
  try {
    await sessionHasEnded();
    const login = await askPublisher(() => {
      if (attempt !== newest) throw new SessionEnded('Nobody waits for this sign-in any more');
      steps.sdkStarted?.();
    });
    if (attempt !== newest) return;
    const user = await withinLimit(() => introduce(login, steps.answered), ANSWER_LIMIT);
    if (attempt !== newest) return;
    if (await letIn(queryClient, login, user)) AnalyticsService.track('account_login');
    enter('idle');
  } catch (error) {
    if (attempt !== newest) return;
    // The publisher would sign in the same account again and again without asking, so the session
    // ends there, too.
    const isToldWhy = isTurnedAway(error) && (await endRefusedSession(queryClient, error));
    if (!isToldWhy) enter(await stageAfter(error));
    throw error;
  } finally {
    callOff();
  }
}
