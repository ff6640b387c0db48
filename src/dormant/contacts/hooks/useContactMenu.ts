/*
 * Offers to remove a character from the person's friends or to block it, and returns the function
 * that opens this menu. Both entries run through askAndEnd, which asks first, then covers the
 * screen during the request, and finally calls onGone. They differ only in the question and the
 * mutation.
 */
import { useCreateBlockedChatbotsMutation } from '@/api/blocks/mutations';
import { useTranslations } from '@/i18n/useTranslations';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';

import { useDeleteChatbotContactMutation } from '../api/mutations';

type Contact = {
  chatbotId: string;
  /** Called after the friend was deleted or blocked. */
  onGone: () => void;
};

/** The menu with which people end a friendship with a character. */
export function useContactMenu({ chatbotId, onGone }: Contact) {
  const { translations } = useTranslations();
  const menu = useAsyncModal(MenuModal);
  const confirm = useConfirm();
  const { coverWhile } = useGlobalLoading();
  const { mutateAsync: unfriend } = useDeleteChatbotContactMutation();
  const { mutateAsync: block } = useCreateBlockedChatbotsMutation();

  // The request comes as a function, not as a promise, because a promise would mean that it had
  // already started before the person agreed. Without a yes, nothing is sent and onGone isn't
  // called.
  async function askAndEnd(question: Parameters<typeof confirm>[0], end: () => Promise<unknown>) {
    if (!(await confirm(question))) return;
    await coverWhile(end);
    // Has to stay after the await: if that throws, this line isn't reached and the caller doesn't
    // treat the friend as gone.
    onGone();
  }

  const askAndUnfriend = () =>
    askAndEnd(
      {
        title: translations['app.contact.delete-friend'],
        description: translations['app.contact.delete-friend-warning'],
        confirmTitle: translations.remove,
      },
      () => unfriend(chatbotId),
    );

  const askAndBlock = () =>
    askAndEnd(
      {
        title: translations['chatbotprofile.blockbtnlabel'],
        description: translations['blockmodal.description'],
        confirmTitle: translations['userprofile.blockbtnlabel'],
      },
      () => block({ chatbotId }),
    );

  return () =>
    void menu.show({
      menuItems: [
        { title: translations['app.contact.delete-friend'], onPress: askAndUnfriend },
        {
          title: translations['chatbotprofile.blockbtnlabel'],
          onPress: askAndBlock,
          isDestructive: true,
        },
      ],
    });
}
