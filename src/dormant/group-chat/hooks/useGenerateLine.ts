/*
 * Asks for the wish behind a line, sends the order, and reports a failure or tracks the success.
 */
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useReword } from '@/ui/dialogs/useReword';
import { useToast } from '@/ui/toasts/useToast';

import { useGenerateGroupChatMessageMutation } from '../api/mutations';
import { GroupChatMessageModal, type LineWish } from '../components/GroupChatMessageModal';
import { GroupChatLimits } from '../GroupChatLimits';
import { groupChatTexts } from '../texts';
import type { Turn } from '../turns';

/** Orders the next line of a character, after the person has seen the price. */
export function useGenerateLine(groupChatId: string, { lastCompletedMessageChatbotId }: Turn) {
  const { show } = useAsyncModal(GroupChatMessageModal);
  const { mutateAsync: generate, isPending: isGenerating } = useGenerateGroupChatMessageMutation();
  const reword = useReword();
  const toast = useToast();

  async function generateLine(chatbotId: string) {
    // A second call during a running order ends here, before a dialog opens.
    if (isGenerating) return;
    await reword<LineWish>({
      // If character a wrote the last completed message, choosing a again makes the intention
      // required. For character b it stays optional.
      ask: (draft) =>
        show({
          maxLength: GroupChatLimits.intention,
          intentionRequired: chatbotId === lastCompletedMessageChatbotId,
          draft,
        }),
      async save({ message: intention }) {
        try {
          await generate({ groupChatId, chatbotId, intention });
        } catch (error) {
          toast.showError(error, { message: groupChatTexts.line.failed });
          // The toast has told the person already. The error is thrown again so that reword sees
          // the failed save, and so that the order isn't tracked as a created message.
          throw error;
        }
        AnalyticsService.track('CreateMessage', { type: 'groupChat' });
      },
    });
  }
  return { generateLine, isGenerating };
}
