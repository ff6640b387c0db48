import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type TranslatedMarkProps = {
  chatbot: Chatbot;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Says that a character speaks in translation. */
export function TranslatedMark({ chatbot, style, textStyle }: TranslatedMarkProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  if (chatbot.languageCode === appLanguage) return null;
  return (
    <View style={style}>
      <ThemedText variant="p10" color={tokens['text-grayscale-placeholder']} style={textStyle}>
        {translations['app.badge.translated']}
      </ThemedText>
    </View>
  );
}
