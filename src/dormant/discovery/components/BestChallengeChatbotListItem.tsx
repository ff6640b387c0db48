import type { StyleProp, ViewStyle } from 'react-native';

import type { BestChallengeChatbot } from '@/api/best-challenge/records';
import { useChatbotById } from '@/api/chatbots/queries';
import { ChatbotDefaultListItem } from '@/entities/character/ChatbotDefaultListItem';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

type BestChallengeChatbotListItemProps = {
  bestChallengeChatbot: BestChallengeChatbot;
  /** The place of the list, for the statistics. */
  from: string;
  /** Plays a sample of the voice. Without this function, there is no button for it. */
  onPressVoicePreview?: (url: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** One of the best characters. A press opens the character's page. */
export function BestChallengeChatbotListItem({
  bestChallengeChatbot: { id: chatbotId },
  from,
  ...row
}: BestChallengeChatbotListItemProps) {
  const { appLanguage: languageCode } = useTranslations();
  const navigation = useScreenNavigation();
  const { data: chatbot } = useChatbotById({ chatbotId });

  function open() {
    AnalyticsService.track('ClickBestCharacter', {
      from,
      type: 'click-item',
      chatbotId,
      languageCode,
    });
    navigation.navigate('ChatbotSocialProfile', { chatbotId });
  }

  return <ChatbotDefaultListItem {...row} chatbot={chatbot ?? undefined} onPress={open} />;
}
