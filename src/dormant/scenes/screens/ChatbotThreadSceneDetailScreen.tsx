/*
 * Shows the messages that a room received between the start and the end of one scene, under the
 * scene's title. The outer component reads the route's parameters and wraps the inner one in the
 * room's appearance, so that the hooks for theme and look run inside it. The scene is loaded
 * first, and its two times then bound the query for the messages.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatbotMessage } from '@/api/messages/contract';
import { useChatbotMessagesFromTo } from '@/api/messages/lists';
import { ChatbotMessageListItem } from '@/features/thread';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import { BackButton } from '@/ui/layout/BackButton';
import { RoomPage } from '@/ui/layout/RoomPage';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { RecordList } from '@/ui/lists/RecordList';
import { RoomAppearance } from '@/ui/theme/RoomAppearance';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { useChatbotThreadScene } from '../api/scenes/queries';

/** A finished scene, shown from its beginning. */
export function ChatbotThreadSceneDetailScreen() {
  const address = useScreenParams('ChatbotSceneDetail');
  return (
    <RoomAppearance threadId={address.threadId}>
      <FinishedScene {...address} />
    </RoomAppearance>
  );
}

function FinishedScene({ threadId, sceneId }: { threadId: string; sceneId: string }) {
  const { screen } = useThreadAppTheme();
  const look = useRoomLook();
  const scene = useChatbotThreadScene(threadId, sceneId);
  const { createdAt: from, finishedAt: to, chatbotId = '' } = scene.data ?? {};
  const messages = useChatbotMessagesFromTo({ threadId, from, to });
  // Without the scene there are no times to ask for messages with, so its error and its refetch
  // count until it has loaded, and those of the messages afterwards.
  const { error, refetch } = scene.data ? messages : scene;
  const renderMessage = (message: ChatbotMessage) => (
    <View style={styles.untouched}>
      <ChatbotMessageListItem message={message} look={look} chatbotId={chatbotId} />
    </View>
  );
  // System messages are left out here. While the messages are loading, the items are undefined and
  // not an empty list.
  return (
    <RoomPage>
      <ScreenHeader
        unseenTitle={scene.data?.title}
        leftComponent={<BackButton color={screen.text._10} />}
      />
      <RecordList
        items={messages.data?.filter(({ type }) => type !== 'system')}
        error={error}
        refresh={refetch}
        renderItem={renderMessage}
        itemHeight={90}
      />
    </RoomPage>
  );
}

/**
 * Touches go past the messages, so they can be read but not pressed.
 */
const styles = StyleSheet.create({ untouched: { pointerEvents: 'none' } });
