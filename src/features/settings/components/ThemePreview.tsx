import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import type { AppTheme } from '@/ui/theme/appThemes';

/** Two bubbles of a room in the colours of a theme. */
export function ThemePreview({ theme: { screen, message } }: { theme: AppTheme }) {
  const { translations } = useTranslations();
  return (
    <View style={[styles.room, { backgroundColor: screen.background._10 }]}>
      <View
        style={[styles.bubble, styles.left, { backgroundColor: message.chatbot.background._10 }]}
      >
        <ThemedText variant="p12" color={message.chatbot.text._10}>
          {translations['appthemesettingscreen.chattingexample1action']}
        </ThemedText>
        <ThemedText variant="p12" color={message.chatbot.text._50}>
          {translations['appthemesettingscreen.chattingexample1message']}
        </ThemedText>
      </View>
      <View style={[styles.bubble, styles.right, { backgroundColor: message.user.background._10 }]}>
        <ThemedText variant="p12" color={message.user.text._10}>
          {translations['appthemesettingscreen.chattingexample2action']}
        </ThemedText>
        <ThemedText variant="p12" color={message.user.text._50}>
          {translations['appthemesettingscreen.chattingexample2message']}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignSelf: 'center', width: '70%', gap: 12, padding: 16, borderRadius: 16 },
  bubble: { maxWidth: '80%', padding: 10, borderRadius: 14 },
  left: { alignSelf: 'flex-start', borderTopLeftRadius: 0 },
  right: { alignSelf: 'flex-end', borderBottomRightRadius: 0 },
});
