import type { LanguageCode } from '../client/contract';
import type { DailyCheckInOperation } from '../rewards/roulette';
import type { User } from '../users/contract';
import { fails, resolves, retired, throwsAtCall } from './retired';

type Mode = 'light' | 'dark';
type Character = { chatbotId: string };
type Invitation = { id: string; languageCode?: LanguageCode; myInviteCode?: string };

export const legacyUserApi = retired({
  signInWithEmailAndPassword: fails,
  isUserExist: fails,
  getUserDoc: fails,
  signInWithKakao: fails,
  signInWithLine: fails,
  upsertUserInfo: fails<(fields: { nickname?: string; referrerCode?: string }) => Promise<unknown>>,
  signOut: throwsAtCall,
  getUserById: fails,
  uploadImage: fails<(picture: string) => Promise<string>>,
  signInAnonymously: fails,
  listenUser: throwsAtCall,
  getVerifiedUser: fails<() => Promise<User[]>>,
  checkIsAdult: fails,
  requestInvitationDynamicLink: fails<(person: Invitation) => Promise<{ shortURL: string }>>,
  verifyReferrerCode: fails<
    (by: { referrerCode: string }) => Promise<{ valid: boolean; reason?: string }>
  >,
  updateUser: fails,
  canSendMessage: fails,
  getDailyCheckInOperation: fails<() => Promise<DailyCheckInOperation | null>>,
  updateUserLabs: fails<(labs: NonNullable<User['labs']>) => Promise<unknown>>,
  generateUserLikedFirstSituationId: throwsAtCall,
  addUserLikedFirstSituation: fails<(of: Character) => Promise<unknown>>,
  removeUserLikedFirstSituation: fails<(of: Character) => Promise<unknown>>,
  getIsUserLikedFirstSituation: fails<(of: Character) => Promise<boolean>>,
  getUserLikedFirstSituations: resolves<
    (page: {
      startAfter: unknown;
    }) => Promise<{ userLikedFirstSituations?: Character[]; last?: unknown } | []>
  >([]),
  requestUserDynamicLink: fails<(person: { userId: string }) => Promise<{ shortLink: string }>>,
  setAppearanceMode: fails<(choice: { mode: Mode }) => Promise<unknown>>,
  getSystemAppearanceMode: fails<() => Promise<boolean>>,
  setSystemAppearanceMode:
    resolves<(scheme: { appearanceMode: Mode }) => Promise<unknown>>(undefined),
  hasAppearanceMode: resolves<() => Promise<boolean>>(false),
});
