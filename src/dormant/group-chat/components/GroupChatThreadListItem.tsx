/*
 * Draws one group room as a row of a list and handles taps and long presses on it. The sessions of
 * the room give the ids of its characters, and these give the faces and, if the room has no title,
 * its name. The person's own session supplies the unread count and the role that decides whether a
 * long press opens the menu. In edit mode, the row acts as a checkbox and the menu is off. Pinning
 * goes straight to the update request, but deleting asks first and then leaves the work to the
 * caller's onPressDelete.
 */
import { StyleSheet } from 'react-native';

import { useChatbotsByChatbotIds } from '@/api/chatbots/queries';
import { serviceTime } from '@/api/client/serviceTime';
import type { GroupChatThread } from '@/api/group-chats/records';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { fixedTexts } from '@/i18n/fixedTexts';
import { inBrackets, joinNames } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { PickedMark } from '@/ui/controls/PickedMark';
import { Row } from '@/ui/controls/Row';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { PinnedMark } from '@/ui/layout/PinnedMark';
import { UnreadCount } from '@/ui/layout/UnreadCount';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useUpdateGroupChatThread } from '../api/mutations';
import {
  useGroupChatSessionsByThreadId,
  useListenMyGroupChatSessionByThreadId,
} from '../api/queries';
import { groupChatTexts } from '../texts';
import { FaceStack } from './FaceStack';

type GroupChatThreadListItemProps = {
  groupChatThread: GroupChatThread;
  disabled?: boolean;
  /**
   * Deletes the room, after its owner has agreed. If it is missing, the menu does not have this
   * item.
   */
  onPressDelete?: (threadId: string) => unknown;
  /** The team can read the room, and nobody notices it. */
  isDeveloperMode?: boolean;
  /** A tap selects the room, and doesn't open it. */
  isThreadEditMode?: boolean;
  /**
   * Has an effect only in edit mode, where it sets both the mark and aria-checked.
   */
  isSelected?: boolean;
  onSelect?: () => unknown;
};

export function GroupChatThreadListItem({
  groupChatThread: { id, title, pinnedAt, messageCount, lastMessage },
  disabled = false,
  onPressDelete,
  isDeveloperMode = false,
  isThreadEditMode = false,
  isSelected = false,
  onSelect,
}: GroupChatThreadListItemProps) {
  const { translations, appLanguage } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const { show: showMenu } = useAsyncModal(MenuModal);
  const confirm = useConfirm();
  const { mutate: updateThread } = useUpdateGroupChatThread();
  const { data: sessions = [] } = useGroupChatSessionsByThreadId(id);
  const { data: mySession } = useListenMyGroupChatSessionByThreadId(id);
  // The Set asks for each character once, and sessions without a character add nothing: the ids a,
  // none and a become just a.
  const chatbotIds = new Set(sessions.flatMap(({ chatbotId }) => chatbotId || []));
  // There is one query result for each id. Those without data are left out, so faces and names can
  // appear one after another.
  const chatbots = useChatbotsByChatbotIds([...chatbotIds]).flatMap(({ data }) => data ?? []);

  const names = joinNames(
    appLanguage,
    chatbots.map((chatbot) => getChatbotName(chatbot, appLanguage)),
  );
  // With a count of 0, the row says that nothing was said. With a count of 3 but no text in the
  // last message, it shows the bracketed notice that a message is being written.
  const preview = messageCount
    ? lastMessage?.text || inBrackets(appLanguage, translations.writing_message)
    : groupChatTexts.row.nothingSaid;
  // Counts as 0 until the person's session is loaded, and the row then shows no badge.
  const unreadCount = mySession?.unreadMessageCount ?? 0;

  const open = () => navigation.navigate('GroupChatThread', { threadId: id, isDeveloperMode });

  async function askToDelete() {
    const isSure = await confirm({
      title: translations['delete_chat.title'],
      description: translations['delete_group_chat.description'],
      confirmTitle: translations.remove,
      isDestructive: true,
    });
    // Waits for the caller's deletion, so a failure there also rejects this function. The menu
    // hides the item if there is no onPressDelete.
    if (isSure) await onPressDelete?.(id);
  }

  function offerActions() {
    const menuItems = [
      {
        title: translations[pinnedAt ? 'unpin_chat' : 'pin_chat'],
        // A pinned room gets null, which unpins it. An unpinned one gets the current service time,
        // read at the press and not when the menu opens.
        onPress: () =>
          updateThread({
            groupChatThreadId: id,
            data: { pinnedAt: pinnedAt ? null : serviceTime() },
          }),
      },
      {
        title: fixedTexts.room.delete,
        isDestructive: true,
        isHidden: !onPressDelete,
        onPress: askToDelete,
      },
    ];
    // The answer isn't needed, because each item carries its own onPress.
    void askOrNull(showMenu({ menuItems }));
  }

  // While the person's session is loading, the role is unknown and a long press does nothing. The
  // names of the characters replace only a title that is null or undefined.
  return (
    <Row
      role={isThreadEditMode ? 'checkbox' : 'button'}
      aria-checked={isThreadEditMode ? isSelected : undefined}
      disabled={disabled}
      onPress={isThreadEditMode ? onSelect : open}
      onLongPress={mySession?.role === 'owner' && !isThreadEditMode ? offerActions : undefined}
      picture={
        <>
          {isThreadEditMode && <PickedMark isPicked={isSelected} />}
          <FaceStack chatbots={chatbots} />
        </>
      }
      title={
        <ThemedText variant="h16" numberOfLines={1} style={styles.title}>
          {title ?? names}
        </ThemedText>
      }
      mark={pinnedAt ? <PinnedMark /> : null}
      text={
        <ThemedText variant="p14" numberOfLines={2} color={tokens['text-grayscale-secondary']}>
          {preview}
        </ThemedText>
      }
      end={unreadCount > 0 && <UnreadCount count={unreadCount} />}
      style={styles.row}
    />
  );
}

/**
 * A long title shrinks, so that it doesn't push the pin mark out of the row.
 */
const styles = StyleSheet.create({
  row: { minHeight: 84, paddingHorizontal: 20, paddingVertical: 12 },
  title: { flexShrink: 1 },
});
