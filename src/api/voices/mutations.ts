import { useMutation } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { legacyChatbotVoiceApi } from '../retired/legacyChatbotVoiceApi';
import { useAuthUserId } from '../session/authState';
import { ChatbotVoiceUnlockStatus, type UnlockedChatbotVoice, type VoiceAddress } from './queries';

/** Makes a call the person's own for good. The service decides what it costs. */
export function usePurchaseChatbotVoiceMutation() {
  const userId = useAuthUserId();
  return useMutation({
    meta: { blocksScreen: true, failure: 'error', success: 'app.purchase.success.text' },
    mutationFn: ({ chatbotId, voiceId }: VoiceAddress): Promise<unknown> =>
      legacyChatbotVoiceApi.purchaseChatbotVoiceCall({ chatbotId, voiceId }),
    onSuccess(_answer, { chatbotId, voiceId }, _result, { client }) {
      client.setQueryData<UnlockedChatbotVoice | null>(
        queryKeys.unlockedChatbotVoice({ chatbotId, voiceId, userId }),
        (unlocked) => unlocked && { ...unlocked, status: ChatbotVoiceUnlockStatus.purchased },
      );
      void client.invalidateQueries({ queryKey: queryKeys.chatbotVoice(chatbotId, voiceId) });
    },
  });
}
