import { useEffect, useEffectEvent } from 'react';

import { isMissing } from '@/api/client/ApiError';
import { useRoomFact } from '@/api/messages/queries';
import { useComposer, useHasLateArrival } from '@/api/messages/useComposer';
import { useChatbotThread } from '@/api/threads/queries';
import { useRoomTitle } from '@/entities/room/useRoomTitle';
import { useTranslations } from '@/i18n/useTranslations';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { errorSentence } from '@/ui/toasts/errorSentence';
import { useToast } from '@/ui/toasts/useToast';
import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

import { useMessageTerms } from './useMessageTerms';

/** Sends what is in the text field of a room, and tells what became of it. */
export function useSendMessage() {
  const { threadId } = useChatbotThreadStateContext();
  const composer = useComposer(threadId);
  const hasLateArrival = useHasLateArrival(threadId);
  // Until the messages are loaded, it is not known whether a reply is still being written.
  const isLoading = useRoomFact(threadId, ({ state }) => state === 'loading');
  const terms = useMessageTerms();
  const { refetch } = useChatbotThread(threadId);
  const title = useRoomTitle(threadId);
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const toast = useToast();

  /** On another screen the person reads which room it is about. */
  const inRoom = (sentence: string) =>
    navigation.isFocused() ? sentence : `${title}: ${sentence}`;

  const tellOfLateArrival = useEffectEvent(() => {
    composer.takeLateArrivals();
    toast.show({ message: inRoom(translations['ui.message.both_sent']) });
  });
  useEffect(() => {
    if (hasLateArrival) tellOfLateArrival();
  }, [hasLateArrival]);

  async function send() {
    if (!terms) return;
    try {
      await composer.send(terms);
    } catch (error) {
      // If the whole room was deleted, its screen shows that.
      if (isMissing(error) && isMissing((await refetch()).error)) return;
      toast.showError(error, { message: inRoom(errorSentence(error, translations)) });
    }
  }

  return { canSend: !isLoading && terms !== undefined, send };
}
