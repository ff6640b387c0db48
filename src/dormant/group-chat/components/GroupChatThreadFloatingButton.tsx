/*
 * Draws a round button with two uses, chosen by the number of people in the room. Someone who is
 * alone shares an invitation, and otherwise the button opens the screen with the messages of the
 * people. The thread query decides between the two, and the session from the room context supplies
 * the unread count for the badge.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { UnreadCount } from '@/ui/layout/UnreadCount';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ICON_CONTRAST, legible } from '@/ui/theme/legible';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { useGroupChatThread } from '../api/queries';
import { useShareRoom } from '../hooks/useShareRoom';
import { groupChatTexts } from '../texts';
import { useGroupRoom } from './GroupRoomContext';

type GroupChatThreadFloatingButtonProps = {
  groupChatThreadId: string;
};

/**
 * Opens the chat in which only the people talk. People who are alone in the room can first invite
 * somebody.
 */
export function GroupChatThreadFloatingButton({
  groupChatThreadId,
}: GroupChatThreadFloatingButtonProps) {
  const { translations } = useTranslations();
  const { background } = useThreadAppTheme().screen;
  const navigation = useScreenNavigation();
  const share = useShareRoom(groupChatThreadId);
  const { session } = useGroupRoom();
  const { data: thread } = useGroupChatThread(groupChatThreadId);
  // An unknown count isn't treated as alone, so the button opens the messages until the thread has
  // loaded. After that, a count of 1 gives the invitation and 2 gives the messages.
  const isAlone = thread?.userSessionCount !== undefined && thread.userSessionCount < 2;
  // Zero while there is no session, which hides the badge.
  const unreadCount = session?.unreadUserMessageCount ?? 0;
  const { title, message } = groupChatTexts.invitation;

  // The label, the action and the icon all depend on isAlone, so they have to change together. The
  // shared text is the room title in quotation marks followed directly by the message: a room
  // called Picnic gives "Picnic" and then the message, without an added space.
  return (
    <View>
      <Touchable
        aria-label={isAlone ? translations.share_invitation_link : groupChatTexts.people}
        onPress={
          isAlone
            ? () => share({ title, text: `"${thread.title ?? ''}"${message}` })
            : () => navigation.navigate('GroupChatUserMessages', { threadId: groupChatThreadId })
        }
        style={[styles.button, { backgroundColor: background._90 }]}
      >
        <SvgIcon
          name={isAlone ? 'invitation' : 'message-text-square'}
          size={20}
          color={legible(background._10, background._90, ICON_CONTRAST)}
        />
      </Touchable>
      {!isAlone && unreadCount > 0 && (
        <View style={styles.badge}>
          <UnreadCount count={unreadCount} />
        </View>
      )}
    </View>
  );
}

/**
 * The badge overlaps the corner of the button. It takes no pointer events, so a press on it
 * reaches the button below.
 */
const styles = StyleSheet.create({
  button: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  badge: { position: 'absolute', top: -6, right: -6, pointerEvents: 'none' },
});
