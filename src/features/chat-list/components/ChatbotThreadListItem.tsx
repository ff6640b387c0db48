import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThreadTypingMessage } from '@/api/messages/useThreadTypingMessage';
import type { ChatbotThread } from '@/api/threads/contract';
import { useUserById } from '@/api/users/queries';
import { ThreadIcon } from '@/entities/room/ThreadIcon';
import { threadPreview } from '@/entities/room/threadPreview';
import { useThreadTitle } from '@/entities/room/useThreadTitle';
import { useTranslations } from '@/i18n/useTranslations';
import { PickedMark } from '@/ui/controls/PickedMark';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { PinnedMark } from '@/ui/layout/PinnedMark';
import { UnreadCount } from '@/ui/layout/UnreadCount';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ThreadListContext } from './ThreadListContext';

export function ChatbotThreadListItem({ chatbotThread }: { chatbotThread: ChatbotThread }) {
  const { id, type, pinnedAt, lastMessage, lastReadAt = 0 } = chatbotThread;
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const { selection, showMenu, isDeveloperMode } = use(ThreadListContext);
  const { title, isGone } = useThreadTitle(chatbotThread);
  const hasDraft = useThreadTypingMessage({ threadId: id });

  const isSelected = selection?.selectedThreadIds.includes(id);
  const isUnread = !lastReadAt || lastReadAt < (lastMessage?.createdAt ?? 0);

  const open = () =>
    navigation.navigate(
      'ChatbotThread',
      isGone || isDeveloperMode ? { threadId: id, viewerMode: true } : { threadId: id },
    );

  return (
    <Touchable
      role={selection ? 'checkbox' : 'button'}
      aria-checked={isSelected}
      onPress={selection ? () => selection.toggle(id) : open}
      onLongPress={selection ? undefined : () => showMenu(chatbotThread)}
      style={styles.row}
    >
      {selection && <PickedMark isPicked={isSelected} />}
      <ThreadIcon thread={chatbotThread} size={60} personaSize={24} />
      <View style={styles.words}>
        <View style={styles.titleLine}>
          <ThemedText variant="Hd16" numberOfLines={1} style={styles.title}>
            {title}
            {isDeveloperMode && <OwnerOfRoom userId={chatbotThread.userId} />}
          </ThemedText>
          {type === 'LITE' && (
            <SvgIcon name="lite" label="Lite" size={16} color={tokens['base-status-positive']} />
          )}
          {pinnedAt ? <PinnedMark /> : null}
        </View>
        <ThemedText variant="Bd14" numberOfLines={2} color={tokens['text-grayscale-secondary']}>
          {threadPreview(chatbotThread, { appLanguage, translations })}
        </ThemedText>
      </View>
      {isUnread && <UnreadCount count={1} />}
      {hasDraft && (
        <SvgIcon
          name="message-circle-dots"
          label={translations['ui.chat_list.draft']}
          color={tokens['base-grayscale-semiStrong']}
        />
      )}
    </Touchable>
  );
}

function OwnerOfRoom({ userId }: { userId: string }) {
  const { data: owner } = useUserById({ userId });
  return ` - ${owner?.nickname ?? userId}`;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 84,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  words: { flex: 1, gap: 4 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1 },
});
