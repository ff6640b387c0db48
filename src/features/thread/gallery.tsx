import type { GlobalChatbotInstruction } from '@/api/chat-modes/formerModes';
import { useTranslations } from '@/i18n/useTranslations';
import { Questions } from '@/ui/dialogs/gallery';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { ThemedText } from '@/ui/text/ThemedText';

import { ChatbotThreadOptionsModal } from './components/ChatbotThreadOptionsModal';
import { ChatbotThreadModeModal } from './former-modes/ChatbotThreadModeModal';
import { offeredModes } from './former-modes/rules';

const common = { minimumIntimacyLevel: 2, minimumIntimacyScore: 20 };
const inAllLanguages = (title: string) => ({
  title,
  jaTitle: title,
  zhTwTitle: title,
  zhCnTitle: title,
  enTitle: title,
  thShortDescription: title,
  esTitle: title,
  idTitle: title,
  ptTitle: title,
});

const modes: GlobalChatbotInstruction[] = [
  {
    id: 'pro',
    mode: '10jam-story-pro',
    ...inAllLanguages('Story Pro'),
    isPriority: true,
    isAdult: true,
    shortDescription: 'Long replies with a plot',
  },
  {
    id: 'sonnet-v2',
    mode: '5jam-sonnet-v2',
    ...inAllLanguages('Sonnet'),
    isPriority: true,
    isTitleItem: true,
    shortDescription: 'Quick and lively',
  },
  {
    id: 'long',
    mode: '7jam_long_sentence',
    ...inAllLanguages('Long'),
    ...common,
    isBetaTester: true,
    longDescription: 'Long sentences﹒**Remembers more',
  },
  {
    id: 'mini',
    mode: '2jam-4o',
    ...inAllLanguages('Mini'),
    label: 'New',
    deprecatedAt: new Date(2099, 11, 31, 18).getTime(),
  },
  {
    id: 'paused',
    mode: '0jam',
    ...inAllLanguages('Free'),
    disabledLanguageCodes: ['ko', 'ja', 'en'],
  },
];

function FormerDialogs() {
  const { appLanguage } = useTranslations();
  const { show: askForMode } = useAsyncModal(ChatbotThreadModeModal);
  const { show: showOptions } = useAsyncModal(ChatbotThreadOptionsModal);
  return (
    <Questions
      questions={{
        ChatbotThreadModeModal: () =>
          askForMode({
            threadModes: offeredModes(modes, appLanguage, Date.now()),
            chatbotThreadId: 'room-miho',
          }),
        ChatbotThreadOptionsModal: () =>
          showOptions({ modal: <ThemedText>ChatbotThreadOptionsModal</ThemedText> }),
      }}
    />
  );
}

/** Dialogs that rooms had in earlier versions. */
export const gallery: readonly GallerySection[] = [
  { title: 'Former dialogs of rooms', isInRoom: true, render: () => <FormerDialogs /> },
];
