import { View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useChatbotById } from '@/api/chatbots/queries';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { useAppWidth } from '@/ui/layout/useAppWidth';

import { CARD_STYLE, PlainRecommendationListItem } from './PlainRecommendationListItem';

const FRAME = { height: 560 };

function FirstScenes() {
  const width = useAppWidth();
  const { data: chatbot } = useChatbotById({ chatbotId: 'vex' });
  if (!chatbot) return null;
  const { initSituation = '', greetingMessage = '' } = chatbot;
  const unsaved: Chatbot = {
    ...chatbot,
    id: '',
    sceneBackgroundImageUrl: undefined,
    initSituation: initSituation.repeat(4),
    greetingMessage: `{nickname}! ${greetingMessage.repeat(3)}`,
  };
  return [chatbot, unsaved].map((each) => (
    <Sample key={each.id} name={each.id ? 'of a character' : 'long, not saved yet'}>
      <View style={FRAME}>
        <View style={CARD_STYLE(width - 40)}>
          <PlainRecommendationListItem
            chatbot={each}
            isPreview={each !== chatbot}
            hideInput={each === chatbot}
          />
        </View>
      </View>
    </Sample>
  ));
}

export const gallery: GallerySection[] = [
  { title: 'PlainRecommendationListItem', render: () => <FirstScenes /> },
];
