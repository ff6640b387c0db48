import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { UserPointButton } from '@/ui/identity/UserPointButton';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { ChatbotThreadModeButton } from './ChatbotThreadModeButton';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';

interface RoomHeaderProps {
  from?: string;
  onOpenDrawer: () => void;
}

export function RoomHeader({ from, onOpenDrawer }: RoomHeaderProps) {
  const { threadId, threadType } = useChatbotThreadStateContext();
  const { screen } = useThreadAppTheme(threadType);
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  return (
    <ScreenHeader
      leftComponent={<BackButton from={from} color={screen.text._10} />}
      rightComponent={
        <View style={styles.right}>
          <ChatbotThreadModeButton chatbotThreadId={threadId} />
          {threadType !== 'LITE' && <UserPointButton onPress={() => navigation.navigate('IAP')} />}
          <IconButton
            name="dots-vertical"
            label={translations['ui.options']}
            variant="naked"
            size={24}
            color={screen.text._10}
            onPress={onOpenDrawer}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
