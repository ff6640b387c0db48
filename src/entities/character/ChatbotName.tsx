import { useChatbotById } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { NameText, type NameTextProps } from '@/ui/text/NameText';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { getChatbotName } from './useChatbotName';

type ChatbotNameProps = {
  chatbotId: string;
} & NameTextProps;

export function ChatbotName({ chatbotId, color, suffixFn, ...text }: ChatbotNameProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance({ inheritThreadTheme: text.inheritThreadTheme });
  const { data: chatbot } = useChatbotById({ chatbotId });

  if (chatbot === null) {
    return (
      <ThemedText variant="p14" {...text} color={tokens['text-grayscale-secondary']}>
        {translations['chatbotname.deletedcharactername']}
      </ThemedText>
    );
  }
  const name = getChatbotName(chatbot, appLanguage);
  return <NameText {...text} name={name} color={color} suffixFn={suffixFn} />;
}
