import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';

type TranslatedBadgeProps = {
  chatbot: Chatbot;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** For a character that is wholly translated into the reader's language. */
export function TranslatedBadge({ chatbot, style, textStyle }: TranslatedBadgeProps) {
  const { appLanguage, translations } = useTranslations();
  const translated = chatbot.translatedInstructionInfos?.[appLanguage];
  if (chatbot.languageCode === appLanguage || !translated?.name || !translated.basicInfo)
    return null;
  return (
    <Chip
      label={translations['app.badge.translated']}
      style={style}
      textStyle={[{ fontSize: 10 }, textStyle]}
    />
  );
}
