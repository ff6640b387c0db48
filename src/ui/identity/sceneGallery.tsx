import { View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useChatbotById } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { Questions } from '@/ui/dialogs/gallery';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { useAppWidth } from '@/ui/layout/useAppWidth';

import { ChatbotProfileHeader } from './ChatbotProfileHeader';
import { CARD_STYLE, PlainRecommendationListItem } from './PlainRecommendationListItem';
import { TagSearchModal } from './TagSearchModal';
import { TagSelectModal } from './TagSelectModal';

function TagSheets() {
  const { translations } = useTranslations();
  const select = useAsyncModal(TagSelectModal);
  const search = useAsyncModal(TagSearchModal);
  const chosen = {
    title: translations['hashtagSelect.header'],
    initialSelectedTagIds: ['판타지', '힐링', '동물'],
    max: 3,
  };
  return (
    <Questions
      questions={{
        TagSelectModal: () => select.show({ ...chosen, disabledTagIds: ['코미디'] }),
        TagSearchModal: () => search.show(chosen),
      }}
    />
  );
}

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

const WHOLE_WIDTH = { marginHorizontal: -20 };

function ProfileHeaders() {
  const { data: chatbot } = useChatbotById({ chatbotId: 'vex' });
  if (!chatbot) return null;
  return (
    <View style={WHOLE_WIDTH}>
      <ChatbotProfileHeader chatbot={{ ...chatbot, badges: ['EARLY'] }} />
      <ChatbotProfileHeader
        isPreviewMode
        chatbot={{ ...chatbot, id: '', uid: undefined, chatbotImageUrl: undefined }}
      />
    </View>
  );
}

export const sceneGallery: GallerySection[] = [
  { title: 'ChatbotProfileHeader', render: () => <ProfileHeaders /> },
  { title: 'Hashtag sheets', render: () => <TagSheets /> },
  { title: 'PlainRecommendationListItem', render: () => <FirstScenes /> },
];
