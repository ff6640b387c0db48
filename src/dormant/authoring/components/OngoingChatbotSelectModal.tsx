import {
  CharacterPicker,
  type CharacterPickerParams,
  type ChatbotSelectResult,
} from '@/dormant/shared/components/CharacterPicker';
import { useMyThreadChatbots } from '@/dormant/shared/hooks/useMyThreadChatbots';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';

const OngoingChatbotSelectModalBody = (
  picker: CharacterPickerParams & AsyncModalProps<ChatbotSelectResult>,
) => <CharacterPicker characters={useMyThreadChatbots()} {...picker} />;

/** Asks for one of the characters that the person talks with. */
export const OngoingChatbotSelectModal = createAsyncModal<
  CharacterPickerParams,
  ChatbotSelectResult
>('OngoingChatbotSelectModal', OngoingChatbotSelectModalBody);
