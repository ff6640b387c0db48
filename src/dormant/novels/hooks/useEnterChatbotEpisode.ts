/*
 * Checks the payment, buys if needed and then swaps the current screen for the episode. The steps
 * wait for one another, so a rejected purchase leaves the reader where they are.
 */
import { answerOf } from '@/api/cache/answerOf';
import {
  useChatbotEpisode,
  useChatbotNovelById,
  useIsChatbotEpisodePaidUser,
} from '@/api/novels/queries';
import type { EpisodeAddress } from '@/api/novels/records';
import { useReader } from '@/features/novels/hooks/useReader';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useToast } from '@/ui/toasts/useToast';

import { usePurchaseChatbotEpisodeMutation } from '../api/mutations';

/** Opens an episode. If the reader has not bought it yet, buys it first. */
export function useEnterChatbotEpisode(address: EpisodeAddress) {
  const navigation = useScreenNavigation();
  const toast = useToast();
  const { uid } = useReader();
  const { data: novel } = useChatbotNovelById(address);
  const { data: episode } = useChatbotEpisode(address);
  const paid = useIsChatbotEpisodePaidUser({ ...address, uid });
  const { mutateAsync: purchase } = usePurchaseChatbotEpisodeMutation();

  async function buy() {
    // An episode that has not loaded counts as not free here, and is tracked with whatever is
    // known so far.
    if (!episode?.isFree) {
      AnalyticsService.track('BuyEpisode', {
        ...address,
        chatbotId: novel?.chatbotId ?? '',
        episodeNumber: episode?.episodeNumber,
      });
    }
    // Free episodes pass through the purchase as well; only the tracking above is skipped for
    // them.
    const answer = await purchase({ ...address, uid });
    if (answer?.message) toast.show({ message: answer.message });
  }

  return {
    async enterChatbotEpisode() {
      const isPaid = await answerOf(paid);
      // The person has left the screen, so they don't want to buy the episode any more.
      if (!navigation.isFocused()) return;
      if (!isPaid) await buy();
      // Replacing keeps this screen out of the history, so going back from the episode does not
      // return to it.
      navigation.replace('ChatbotNovelEpisode', address);
    },
  };
}
