import { View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useChatbotById } from '@/api/chatbots/queries';
import { ChatbotTagSection } from '@/entities/hashtag/ChatbotTagSection';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';

import { ChatbotBadgeIcon } from './ChatbotBadgeIcon';
import { ChatbotDefaultListItem } from './ChatbotDefaultListItem';
import { ChatbotIcon } from './ChatbotIcon';
import { ChatbotName } from './ChatbotName';
import { ChatbotProfileHeader } from './ChatbotProfileHeader';

const KNOWN = 'sorrel';
const GONE = 'nobody-has-this-id';
const nothing = () => {};

const Characters = () => (
  <>
    <Sample name="known, enabled, unknown" isRow>
      <ChatbotIcon chatbotId={KNOWN} size={44} />
      <ChatbotIcon chatbotId={KNOWN} size={44} disabled={false} onPress={nothing} />
      <ChatbotIcon chatbotId={GONE} size={44} />
    </Sample>
    <Sample name="name, with a particle, deleted" isRow>
      <ChatbotName chatbotId={KNOWN} />
      <ChatbotName chatbotId={KNOWN} suffixFn={(isClosed) => (isClosed ? '이' : '가')} />
      <ChatbotName chatbotId={GONE} />
    </Sample>
    <Sample name="badges" isRow>
      <ChatbotBadgeIcon badge="ORIGINAL" />
      <ChatbotBadgeIcon badge="BEST_CHALLENGE" />
      <ChatbotBadgeIcon badge="EARLY" />
    </Sample>
  </>
);

const tags = [
  'fantasy',
  'kind',
  'bookshop',
  'rainy days',
  'cocoa',
  'storyteller',
  'magic',
  'old friends',
];

function Cards() {
  const { data: chatbot } = useChatbotById({ chatbotId: KNOWN });
  const { data: speaking } = useChatbotById({ chatbotId: 'vex' });
  if (!chatbot || !speaking) return null;
  const many: Chatbot = { ...chatbot, hashtagNames: [...tags, ...tags.map((tag) => `${tag} 2`)] };
  return (
    <View>
      <ChatbotDefaultListItem chatbot={chatbot} onPress={nothing} />
      <ChatbotDefaultListItem
        chatbot={{ ...speaking, languageCode: 'tr' }}
        onPress={nothing}
        onPressVoicePreview={nothing}
      />
      <Sample name="tags of the service, of the author">
        <ChatbotTagSection chatbot={chatbot} />
        <ChatbotTagSection chatbot={many} showLegacy />
      </Sample>
    </View>
  );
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

export const gallery: GallerySection[] = [
  { title: 'Characters', render: () => <Characters /> },
  { title: 'ChatbotDefaultListItem, ChatbotTagSection', render: () => <Cards /> },
  { title: 'ChatbotProfileHeader', render: () => <ProfileHeaders /> },
];
