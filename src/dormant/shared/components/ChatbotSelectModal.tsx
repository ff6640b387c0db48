/*
 * Joins the result of `useMyChatbots` to the general picker and turns it into a dialog that can be
 * awaited. Its own two options become a filter, and the rest go to the picker untouched.
 */
import { useMyChatbots } from '@/api/chatbots/queries';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';

import {
  CharacterPicker,
  type CharacterPickerParams,
  type ChatbotSelectResult,
} from './CharacterPicker';

type ChatbotSelectModalParams = {
  excludeChatbotId?: string;
  showOnlyPublic?: boolean;
} & CharacterPickerParams;

function ChatbotSelectModalBody({
  excludeChatbotId,
  showOnlyPublic = false,
  ...picker
}: ChatbotSelectModalParams & AsyncModalProps<ChatbotSelectResult>) {
  // Without `excludeChatbotId`, the first test holds for each character, since no id equals
  // undefined.
  return (
    <CharacterPicker
      {...picker}
      characters={useMyChatbots()}
      isListed={({ id, scope }) =>
        id !== excludeChatbotId && (!showOnlyPublic || scope === 'PUBLIC')
      }
    />
  );
}

/** Asks who should speak: one of the person's own characters, or the person. */
export const ChatbotSelectModal = createAsyncModal<ChatbotSelectModalParams, ChatbotSelectResult>(
  'ChatbotSelectModal',
  ChatbotSelectModalBody,
);
