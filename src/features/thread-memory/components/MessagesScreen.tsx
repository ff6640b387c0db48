import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useRoomTitle } from '@/entities/room/useRoomTitle';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { Palette } from '@/ui/theme/palette';
import { RoomAppearance } from '@/ui/theme/RoomAppearance';

type MessagesScreenProps = {
  threadId: string;
  title?: string;
  children: ReactNode;
};

/** The frame around messages of a room that are shown outside of it. */
export function MessagesScreen({ threadId, title, children }: MessagesScreenProps) {
  const roomTitle = useRoomTitle(threadId);
  return (
    <RoomAppearance threadId={threadId}>
      <AppearanceSafeArea style={styles.screen}>
        <ScreenHeader title={title} unseenTitle={roomTitle} leftComponent={<BackButton />} />
        {children}
      </AppearanceSafeArea>
    </RoomAppearance>
  );
}

// White bubbles stand on it.
const styles = StyleSheet.create({ screen: { backgroundColor: Palette.bg.pink } });
