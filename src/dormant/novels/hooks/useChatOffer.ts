/*
 * Asks the reader in a dialog whether to chat, once isOffered is true and the novel's query is no
 * longer loading. A yes enters the chat thread, and anything else calls onDecline. Showing the
 * dialog and agreeing to it are tracked separately.
 */
import { useEffect, useEffectEvent } from 'react';

import { useChatbotNovelById } from '@/api/novels/queries';
import type { EpisodeAddress } from '@/api/novels/records';
import { novelTexts } from '@/features/novels/texts';
import { useEnterExistingChatbotThread } from '@/features/start-chat';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useTellFailure } from '@/ui/toasts/useTellFailure';

type Options = EpisodeAddress & {
  isOffered: boolean;
  text: string | null | undefined;
  /** Called if the reader wants to go on reading. */
  onDecline: () => void;
};

/** Offers the chat with the novel's main character in the middle of an episode. */
export function useChatOffer({ novelId, episodeId, isOffered, text, onDecline }: Options) {
  const { data: novel, isLoading } = useChatbotNovelById({ novelId });
  const chatbotId = novel?.chatbotId ?? '';
  const { handleEnterChattingThread } = useEnterExistingChatbotThread({ chatbotId });
  const { showUnasked } = useAsyncModal(AgreeModal);
  const tellFailure = useTellFailure();

  // As an effect event, this reads the latest text and callbacks without being a dependency of the
  // effect.
  const offer = useEffectEvent(async () => {
    const address = { novelId, episodeId };
    AnalyticsService.track('ShowEpisodeConnectChatButton', address);
    const isMeant = await askOrNull(
      showUnasked({
        ...novelTexts.chat,
        desc: text ?? undefined,
        showCancelButton: true,
        showCloseButton: false,
      }),
    );
    if (!isMeant) return onDecline();
    AnalyticsService.track('ClickEpisodeConnectChatButton', address);
    return handleEnterChattingThread();
  });

  // A failure anywhere in the offer, even while entering the chat, ends up in tellFailure.
  const start = useEffectEvent(() => void offer().catch(tellFailure));

  // Waits for the novel because the chat needs its chatbotId.
  const isReady = isOffered && !isLoading;
  // Runs when isReady changes, so a new text alone does not ask again. For a second offer, isReady
  // must first become false.
  useEffect(() => {
    if (isReady) start();
  }, [isReady]);
}
