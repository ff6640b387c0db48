import { useState } from 'react';

import type { Chatbot } from '@/api/chatbots/contract';
import { useChatbotNovel } from '@/api/novels/queries';
import { useAuthUserId } from '@/api/session/authState';
import { ChatbotProfileHeader } from '@/entities/character/ChatbotProfileHeader';
import { useTranslations } from '@/i18n/useTranslations';
import { TabSwitch } from '@/ui/layout/TabSwitch';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { useAppearance } from '@/ui/theme/useAppearance';

import { visibleLanguageOf } from '../visibleLanguage';
import { ChatbotBackgroundStoryList } from './ChatbotBackgroundStoryList';
import { ChatbotContentsSection } from './ChatbotContentsSection';
import { ChatbotFirstSceneSection } from './ChatbotFirstSceneSection';
import { ChatbotProfileBar } from './ChatbotProfileBar';
import { DockingPage } from './DockingPage';

type ChatbotPageProps = {
  chatbotId: string;
  /** Undefined while it loads. */
  chatbot?: Chatbot;
};

const tabs = {
  situation: 'chatbotprofile.firstScene',
  backgroundStory: 'chatbotprofile.storylabel',
  contents: 'app.chatbotProfile.contents.title',
} as const;

type ChatbotProfileTab = keyof typeof tabs;

/** The page of a character: who they are, how a chat begins, and what has happened before. */
export function ChatbotPage({ chatbotId, chatbot }: ChatbotPageProps) {
  const { appLanguage, translations } = useTranslations();
  const { mode, tokens } = useAppearance();
  const width = useAppWidth();
  const userId = useAuthUserId();
  const novel = useChatbotNovel({ chatbotId }).data;
  // The novel exists only in Korean.
  const chatbotNovel = appLanguage === 'ko' ? novel : null;
  const [tab, setTab] = useState<ChatbotProfileTab>('backgroundStory');
  const shownTabs: ChatbotProfileTab[] = ['situation', 'backgroundStory'];
  if (chatbot && (chatbotNovel || chatbot.hasVoice)) shownTabs.push('contents');
  const [showsOriginal, setShowsOriginal] = useState(false);

  return (
    <DockingPage
      pictureHeight={width}
      header={
        <ChatbotProfileHeader
          chatbot={chatbot}
          visibleLanguage={visibleLanguageOf(chatbot, appLanguage, showsOriginal)}
        />
      }
      bar={(isOverPicture) => (
        <ChatbotProfileBar
          chatbotId={chatbotId}
          chatbot={chatbot}
          isOwn={chatbot?.uid === userId}
          isOverPicture={isOverPicture && chatbot !== undefined}
          showsOriginal={showsOriginal}
          onToggleOriginal={() => setShowsOriginal(!showsOriginal)}
        />
      )}
      tab={tab}
      tabs={
        <TabSwitch
          tabs={shownTabs}
          activated={tab}
          onPressTab={setTab}
          tabNameTransform={(name) => translations[tabs[name]]}
          size="small"
          theme={mode}
          lineColor={tokens['base-primary-strong']}
        />
      }
    >
      {tab === 'situation' && <ChatbotFirstSceneSection chatbot={chatbot} />}
      {tab === 'backgroundStory' && <ChatbotBackgroundStoryList chatbotId={chatbotId} />}
      {tab === 'contents' && chatbot && (
        <ChatbotContentsSection chatbot={chatbot} chatbotNovel={chatbotNovel} />
      )}
    </DockingPage>
  );
}
