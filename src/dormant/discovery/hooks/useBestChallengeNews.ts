import { useState } from 'react';

import { useBestChallengeChatbotsBy } from '@/api/best-challenge/queries';
import type { BestChallengeChatbotSortType } from '@/api/best-challenge/records';
import { useChatbotById, useMyChatbots } from '@/api/chatbots/queries';
import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';

import {
  useChatbotSettingDraftsByChatbotId,
  useChatbotSettingOperation,
} from '../api/chatbot-settings/queries';
import { latestApplications } from '../applications';

export const MOST_TALKATIVE: BestChallengeChatbotSortType = 'avgMessageCount';

/** The languages in which there are best characters. */
const languages: readonly LanguageCode[] = ['ko', 'ja', 'zh_Hant_TW', 'zh_CN', 'th'];

/**
 * What the page of the contest shows above its form: a picture, the person's applications, and the
 * best characters. `isKnown` is true when everything is loaded. Anything that came later would move
 * the form while somebody is about to press it.
 */
export function useBestChallengeNews() {
  const { appLanguage } = useTranslations();
  const { data: page, isLoading: isPageAwaited } = useChatbotSettingOperation();
  const drafts = useChatbotSettingDraftsByChatbotId();
  const mine = useMyChatbots();
  const latest = latestApplications(drafts.data ?? []);
  const showsBest = Boolean(page?.showBestChallengeChatbots) && languages.includes(appLanguage);
  const best = useBestChallengeChatbotsBy({ by: MOST_TALKATIVE, enabled: showsBest });
  // All cards are as high as the first one, so only that one has to be loaded.
  const first = useChatbotById({ chatbotId: best.items?.[0]?.id ?? '' });

  const isAwaited =
    isPageAwaited ||
    drafts.isLoading ||
    (latest.size > 0 && mine.isLoading) ||
    (showsBest && best.isPending) ||
    first.isLoading;
  const [isKnown, setKnown] = useState(false);
  if (!isAwaited && !isKnown) setKnown(true);

  const ownPicture = page?.images?.[appLanguage];
  return {
    isKnown,
    picture: {
      uri: ownPicture?.uri || page?.image?.uri,
      aspectRatio: ownPicture?.aspectRatio ?? page?.image?.aspectRatio ?? 1,
    },
    applications: mine.data?.flatMap(({ id }) => latest.get(id) ?? []) ?? [],
    best: showsBest ? best : undefined,
  };
}
