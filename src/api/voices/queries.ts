import { useQuery } from '@tanstack/react-query';

import { fetchList } from '../cache/fetchList';
import { legacyChatbotVoiceApi } from '../retired/legacyChatbotVoiceApi';
import { useAuthUserId } from '../session/authState';
import { voiceQueryKeys } from './queryKeys';

/** A recorded call of a character. */
export type ChatbotVoice = {
  id: string;
  chatbotId: string;
  title: string;
  /** What stands below the name during the call; it may address the person. */
  description?: string;
  /** In seconds. */
  duration?: number;
  voice: { src: string };
  /** Heard by who has not bought the call. */
  preview: { src: string };
  jamInfo: { amount: number; promotionAmount?: number };
  conditions: { minIntimacyScore: number; timeRange: { startHour: number; endHour: number } };
  rewardIntimacyScore?: number;
};

/** With any other status the call came, and can now be bought. */
export const ChatbotVoiceUnlockStatus = {
  /** The call is still to come. */
  pending: 'PENDING',
  /** It can be heard again and again. */
  purchased: 'PURCHASED',
};
export type UnlockedChatbotVoice = { status: string };

export type VoiceAddress = { chatbotId: string; voiceId: string };

export const useChatbotVoices = (chatbotId: string) =>
  useQuery({
    queryKey: voiceQueryKeys.chatbotVoices(chatbotId),
    queryFn: ({ client }) =>
      fetchList<ChatbotVoice>(
        client,
        legacyChatbotVoiceApi.getChatbotVoicesByChatbotId(chatbotId),
        ({ id }) => voiceQueryKeys.chatbotVoice(chatbotId, id),
      ),
  });

export const useChatbotVoice = (chatbotId: string, voiceId: string) =>
  useQuery({
    queryKey: voiceQueryKeys.chatbotVoice(chatbotId, voiceId),
    queryFn: () => legacyChatbotVoiceApi.getChatbotVoiceByVoiceId({ chatbotId, voiceId }),
  });

/** What a call is to the signed-in person. Nothing until it has come closer. */
export function useUnlockedChatbotVoice({ chatbotId, voiceId }: VoiceAddress) {
  const userId = useAuthUserId();
  const by = { chatbotId, voiceId, userId };
  return useQuery({
    queryKey: voiceQueryKeys.unlockedChatbotVoice(by),
    queryFn: () => legacyChatbotVoiceApi.getUnlockedChatbotVoiceByVoiceId(by),
    enabled: userId !== '',
  });
}
