import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useChatbotThread } from '@/api/threads/queries';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { Palette } from '@/ui/theme/palette';
import { AppearanceContext } from '@/ui/theme/useAppearance';

type MessagesScreenProps = {
  threadId: string;
  title?: string;
  children: ReactNode;
};

/** The frame around messages of a room that are shown outside of it. */
export function MessagesScreen({ threadId, title, children }: MessagesScreenProps) {
  const { data: thread } = useChatbotThread(threadId);
  return (
    <AppearanceContext value={{ inheritThreadTheme: true, threadType: thread?.type }}>
      <AppearanceSafeArea style={styles.screen}>
        <ScreenHeader title={title} leftComponent={<BackButton />} />
        {children}
      </AppearanceSafeArea>
    </AppearanceContext>
  );
}

// White bubbles stand on it.
const styles = StyleSheet.create({ screen: { backgroundColor: Palette.bg.pink } });
