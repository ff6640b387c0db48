import { Keyboard } from 'react-native';

import { useChatModeById } from '@/api/chat-modes/queries';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { StoryModeModal } from '../components/StoryModeModal';
import { useThreadSettingSelector } from './useThreadSettingSelector';

/** The chat mode of a thread, and the dialog that changes it. */
export function useThreadSettingActions({ threadId }: { threadId: string }) {
  const { chatbotThread, selectedThreadSetting, isChatbotThreadFetching } =
    useThreadSettingSelector({ threadId });
  const { modeId } = selectedThreadSetting ?? {};
  const mode = useChatModeById({ id: modeId });
  const { show, showUnasked } = useAsyncModal(StoryModeModal);

  const isServed = mode.data !== null;
  const choice = {
    chatbotThreadId: threadId,
    initialChatSetting: { modeId },
  };
  return {
    modeId,
    /** Null if it is not offered any more, undefined until it is known. */
    chatMode: mode.data,
    isModeLoading: !chatbotThread || mode.isLoading,
    /** True only when the service has answered: after a failed request the mode is unknown. */
    isModeMissing: chatbotThread !== undefined && !isChatbotThreadFetching && !(modeId && isServed),
    /** Resolves to the chosen mode, or to null. */
    async handleShowModeSelector() {
      if (!chatbotThread) return null;
      Keyboard.dismiss();
      return askOrNull(show(choice));
    },
    /** The same, when nobody has pressed for it. */
    askForMode: () => void showUnasked(choice),
  };
}
