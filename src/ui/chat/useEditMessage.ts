import { useTranslations } from '@/i18n/useTranslations';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useReword } from '@/ui/dialogs/useReword';

import { type MessageEdit, MessageEditModal } from './MessageEditModal';
import { messageLimit } from './messageLimit';

type Editing = {
  text?: string;
  /** Only some people are asked why the message was not right. */
  hideReason?: boolean;
  save: (edit: MessageEdit) => Promise<unknown>;
};

/** Lets the person reword a message. */
export function useEditMessage() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(MessageEditModal);
  const reword = useReword();
  return ({ text, hideReason, save }: Editing) =>
    reword<MessageEdit>({
      ask: (draft) =>
        show({
          title: translations['edit_message.title'],
          placeholder: translations['edit_message.placeholder'],
          defaultValue: text,
          draft,
          limit: messageLimit,
          isTrimmed: true,
          hideReason,
        }),
      save,
      success: translations['edit_message.success'],
    });
}
