import { useChatbotById } from '@/api/chatbots/queries';

/** Whether a character can be heard, and a first sample of the voice. */
export function useHandleChatbotVoice({ chatbotId }: { chatbotId: string }) {
  const { data: chatbot } = useChatbotById({ chatbotId });
  return {
    hasVoice: chatbot?.hasVoice ?? false,
    voicePreviewUrl: chatbot?.voicePreviews?.[0]?.src ?? '',
  };
}
