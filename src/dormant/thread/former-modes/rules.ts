import type { GlobalChatbotInstruction } from '@/api/chat-modes/formerModes';
import { RemoteConfigService } from '@/api/remote-config/RemoteConfigService';
import type { ChatbotThread } from '@/api/threads/contract';
import type { User } from '@/api/users/contract';
import type { LanguageCode } from '@/i18n/languages';

type Mode = GlobalChatbotInstruction;

const ADULT_AGE = 18;

/** In these languages, only modes with this field exist. In all others, all modes do. */
const titleFields: Readonly<Partial<Record<LanguageCode, keyof Mode>>> = {
  ko: 'title',
  ja: 'jaTitle',
  zh_Hant_TW: 'zhTwTitle',
  zh_CN: 'zhCnTitle',
  en: 'enTitle',
  th: 'thShortDescription',
  es: 'esTitle',
  id: 'idTitle',
  pt: 'ptTitle',
};

/** The price at the beginning of a mode's name. */
export const convertModeToInt = (mode = '') => Number.parseInt(mode, 10) || 0;

/** More expensive modes come first. A mode without a number keeps its place. */
export const sortMode = (a: Mode, b: Mode) =>
  Number.parseInt(b.mode ?? '', 10) - Number.parseInt(a.mode ?? '', 10) || 0;

export function offeredModes(modes: readonly Mode[], language: LanguageCode, now: number): Mode[] {
  const titleField = titleFields[language];
  return modes
    .filter((mode) => !titleField || mode[titleField])
    .filter(
      ({ disabled, mode, deprecatedAt }) =>
        !disabled && mode && !(deprecatedAt && deprecatedAt <= now),
    )
    .sort(sortMode);
}

/** The price of a message in jam. It comes from the first source that has one. */
export function pointAmountOf(
  mode: string,
  instruction: Mode | null | undefined,
  contentPrice: number | undefined,
): number {
  if (contentPrice !== undefined) return contentPrice;
  if (!instruction) return 0;
  if (mode === '0jam' && RemoteConfigService.show0jamTo1Jam()) return 1;
  return instruction.promotionPrice ?? convertModeToInt(mode);
}

type Obstacle = 'signedOut' | 'unidentified' | 'minor' | 'level' | 'score';

/** Why a person can't use a mode in a room. */
export function obstacleTo(
  { isAdult, minimumIntimacyLevel = 0, minimumIntimacyScore = 0 }: Mode,
  user: Pick<User, 'identity' | 'isTeam'> | null,
  { intimacyLevel = 0, intimacyScore = 0 }: Pick<ChatbotThread, 'intimacyLevel' | 'intimacyScore'>,
): Obstacle | null {
  if (isAdult) {
    const age = user?.identity?.age ?? 0;
    if (!user) return 'signedOut';
    if (age < 1) return 'unidentified';
    if (age < ADULT_AGE) return 'minor';
  }
  if (user?.isTeam) return null;
  if (intimacyLevel < minimumIntimacyLevel) return 'level';
  return intimacyScore < minimumIntimacyScore ? 'score' : null;
}

type Line = { text: string; isBold: boolean };

/** The points of a description. Creators separate them with a small full stop. */
export const pointsOf = (description: string): Line[] =>
  description
    .replace(/[\r\n]/g, '')
    .split('﹒')
    .map((text) => text.trim())
    .filter(Boolean)
    .map((text) => ({ text: text.replace('**', ''), isBold: text.includes('**') }));
