/*
 * Opens a menu from which a person can rename, share, leave or delete a group room. Each item
 * passes through ifKnown, which shows an error instead of acting as long as the thread isn't
 * loaded. Leaving and deleting wait for their request and change the screen only afterwards, so a
 * failed request keeps the person in the room. The parent decides who the owner is. This hides the
 * deletion from others and stops their new titles from being sent.
 */
import { CommonActions } from '@react-navigation/native';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { useRenameRoom } from '@/ui/chat/useRenameRoom';
import { IconButton } from '@/ui/controls/IconButton';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import {
  useDeleteGroupChatThread,
  useLeaveGroupChatThreadMutation,
  useUpdateGroupChatThread,
} from '../api/mutations';
import { useGroupChatThread } from '../api/queries';
import { useShareRoom } from '../hooks/useShareRoom';
import { groupChatTexts } from '../texts';

type GroupChatThreadOptionButtonProps = {
  groupChatThreadId: string;
  isOwner: boolean;
};

/** The menu with the actions for a whole group room. */
export function GroupChatThreadOptionButton({
  groupChatThreadId,
  isOwner,
}: GroupChatThreadOptionButtonProps) {
  const { translations } = useTranslations();
  const { screen } = useThreadAppTheme();
  const navigation = useScreenNavigation();
  const toast = useToast();
  const confirm = useConfirm();
  const rename = useRenameRoom();
  const share = useShareRoom(groupChatThreadId);
  const { data: thread } = useGroupChatThread(groupChatThreadId);
  const { show } = useAsyncModal(MenuModal);
  const { mutateAsync: updateThread } = useUpdateGroupChatThread();
  const { mutateAsync: leaveThread } = useLeaveGroupChatThreadMutation();
  const { mutateAsync: deleteThread } = useDeleteGroupChatThread();

  // If the room has no title, or an empty one, the dialog gets the translated default instead.
  const changeTitle = () =>
    rename({
      title: thread?.title || translations['groupChatThread.title'],
      // Everybody can open the dialog, and the check for the owner comes only when a title is
      // saved. For others, no request is sent.
      async save(title) {
        // The result of the update is awaited and then dropped, so save resolves to undefined
        // here. It gives false only for the refusal below.
        if (isOwner) return void (await updateThread({ groupChatThreadId, data: { title } }));
        toast.show({ message: groupChatTexts.mayNotRename, status: 'error' });
        return false;
      },
    });

  const invite = () =>
    share({
      title: translations['groupChatThread.share.title'],
      text: fillPlaceholders(translations['groupChatThread.share.message'], {
        title: thread?.title,
      }),
    });

  async function leave() {
    await leaveThread({ threadId: groupChatThreadId });
    // Replaces the whole navigation state with one route. With a plain step back, the screens of
    // the room that was left could remain in the history.
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'MainTab' }] }));
  }

  async function deleteRoom() {
    const isMeant = await confirm({
      title: translations['delete_chat.title'],
      description: translations['delete_group_chat.description'],
      confirmTitle: translations['button.delete'],
      isDestructive: true,
    });
    // Without a clear yes, neither the request nor the navigation happens.
    if (!isMeant) return;
    await deleteThread({ groupChatThreadId });
    // Goes back to MainTab, removes the screens above it, and selects its ChatbotTab.
    navigation.popTo('MainTab', { screen: 'ChatbotTab' });
  }

  /** None of these actions works without the room's record. */
  const ifKnown = (action: () => Promise<unknown>) => () =>
    thread ? action() : toast.show({ message: translations['ui.load_failed'], status: 'error' });

  // What show returns is ignored, since the items do their work in their own handlers. Those
  // handlers read the thread of the render in which the menu was opened.
  const openOptions = () =>
    void show({
      menuItems: [
        { title: fixedTexts.room.rename, onPress: ifKnown(changeTitle) },
        { title: translations.share_invitation_link, onPress: ifKnown(invite) },
        { title: translations.leave_chat, onPress: ifKnown(leave) },
        {
          title: fixedTexts.room.delete,
          onPress: ifKnown(deleteRoom),
          isDestructive: true,
          isHidden: !isOwner,
        },
      ],
    });

  return (
    <IconButton
      name="dots-vertical"
      label={translations['ui.options']}
      variant="naked"
      size={20}
      color={screen.text._10}
      onPress={openOptions}
    />
  );
}
