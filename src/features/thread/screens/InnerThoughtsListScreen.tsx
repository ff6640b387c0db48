import { StyleSheet, View } from 'react-native';

import type { ChatbotMessage } from '@/api/messages/contract';
import { useInnerThoughtsByThreadId } from '@/api/messages/lists';
import { useAuthUser } from '@/api/session/authState';
import { useChatbotThread } from '@/api/threads/queries';
import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { ChatDateSeparator } from '@/ui/chat/ChatDateSeparator';
import { MissingMessages } from '@/ui/chat/MissingMessages';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import { type DayHeading, isDayHeading, withDays } from '@/ui/chat/withDays';
import { Spinner } from '@/ui/display/Spinner';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { BackButton } from '@/ui/layout/BackButton';
import { RoomPage } from '@/ui/layout/RoomPage';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { MessageList } from '@/ui/lists/MessageList';
import { ThemedText } from '@/ui/text/ThemedText';
import { accentOf } from '@/ui/theme/accentOf';
import { AppearanceContext, useThreadAppTheme } from '@/ui/theme/useAppearance';

import { InnerThoughtsListItem } from '../inner-thoughts/InnerThoughtsListItem';
import { useInnerThoughts } from '../inner-thoughts/useInnerThoughts';

const dayFirst: readonly LanguageCode[] = ['en', 'th', 'es'];

/** All thoughts of the character in a room. The screen has the look of the room. */
export function InnerThoughtsListScreen() {
  const { chatbotThreadId } = useScreenParams('InnerThoughtsList');
  const { data: thread } = useChatbotThread(chatbotThreadId);
  return (
    <AppearanceContext value={{ inheritThreadTheme: true, threadType: thread?.type }}>
      <InnerThoughts threadId={chatbotThreadId} chatbotId={thread?.chatbotId ?? ''} />
    </AppearanceContext>
  );
}

type InnerThoughtsProps = {
  threadId: string;
  chatbotId: string;
};

function InnerThoughts({ threadId, chatbotId }: InnerThoughtsProps) {
  const { translations } = useTranslations();
  const theme = useThreadAppTheme();
  const { screen } = theme;
  const { languageCode = 'ko' } = useAuthUser() ?? {};
  const dayFormat = dayFirst.includes(languageCode) ? 'DD. MM. YYYY' : 'YYYY. MM. DD';
  const look = useRoomLook();
  const { handlePressInnerThoughts } = useInnerThoughts(threadId);
  const { items, error, hasNextPage, isFetchingNextPage, loadMore, refresh } =
    useInnerThoughtsByThreadId({ chatbotThreadId: threadId });

  const renderRow = (row: ChatbotMessage | DayHeading) =>
    isDayHeading(row) ? (
      <ChatDateSeparator date={row.day} format={dayFormat} color={screen.text._50} />
    ) : (
      <InnerThoughtsListItem
        message={row}
        chatbotId={chatbotId}
        look={look}
        onPress={handlePressInnerThoughts}
      />
    );

  function drawList() {
    if (!items) return <MissingMessages error={error} retry={refresh} />;
    if (items.length === 0) {
      return (
        <View style={styles.empty}>
          <SvgIcon name="companion" size={48} color={screen.text._50} />
          <ThemedText variant="p14" color={screen.text._50} style={styles.centred}>
            {translations['innerthought.listempty']}
          </ThemedText>
        </View>
      );
    }
    return (
      <MessageList
        listId={`thoughts-${threadId}`}
        rows={withDays(items.filter(({ innerThoughts }) => innerThoughts).reverse(), hasNextPage)}
        keyOf={({ id }) => id}
        isHeading={isDayHeading}
        renderRow={renderRow}
        onReachOldest={loadMore}
        header={
          <View style={styles.older}>
            {isFetchingNextPage && <Spinner size={24} color={accentOf(theme)} />}
          </View>
        }
        footer={<View style={styles.end} />}
      />
    );
  }

  return (
    <RoomPage>
      <ScreenHeader
        title={translations['threadfloatingbutton.innerthoughtlist']}
        titleColor={screen.text._10}
        leftComponent={<BackButton color={screen.text._10} />}
      />
      {drawList()}
    </RoomPage>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  centred: { textAlign: 'center' },
  older: { alignItems: 'center', justifyContent: 'center', height: 40 },
  end: { height: 20 },
});
