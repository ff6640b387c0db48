import { useChatbotById } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { getChatbotName } from './useChatbotName';
import { isGone } from './isGone';
import { NameText, type NameTextProps } from './NameText';

interface ChatbotNameProps extends NameTextProps {
  chatbotId: string;
}

export function ChatbotName({ chatbotId, color, suffixFn, ...text }: ChatbotNameProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance({ inheritThreadTheme: text.inheritThreadTheme });
  const lookUp = useChatbotById({ chatbotId });

  if (isGone(lookUp)) {
    return (
      <ThemedText variant="p14" {...text} color={tokens['text-grayscale-secondary']}>
        {translations['chatbotname.deletedcharactername']}
      </ThemedText>
    );
  }
  const name = getChatbotName(lookUp.data, appLanguage);
  return <NameText {...text} {...{ name, color, suffixFn }} />;
}
