import { useState } from 'react';

import type { GlobalChatbotInstruction } from '@/api/chat-modes/formerModes';
import { answerWith } from '@/api/retired/retired';
import { ChatbotThreadSituationEditModal } from '@/features/thread/components/ChatbotThreadSituationEditModal';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { Questions } from '@/ui/dialogs/gallery';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { ThemedText } from '@/ui/text/ThemedText';

import { ChatbotThreadOptionsModal } from './components/ChatbotThreadOptionsModal';
import { SceneMessageEditModal } from './components/SceneMessageEditModal';
import { SelectedChatPhoto } from './components/SelectedChatPhoto';
import { useChatbotThreadModeSelector } from './former-modes/useChatbotThreadModeSelector';
import { removeElementAtIndexImmutable } from './removeElementAtIndexImmutable';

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
  const { handleShowModeSelector } = useChatbotThreadModeSelector({ threadId: 'room-miho' });
  const { show: editScene } = useAsyncModal(SceneMessageEditModal);
  const { show: writeSituation } = useAsyncModal(ChatbotThreadSituationEditModal);
  const { show: showOptions } = useAsyncModal(ChatbotThreadOptionsModal);
  return (
    <Questions
      questions={{
        ChatbotThreadModeModal: handleShowModeSelector,
        SceneMessageEditModal: () =>
          editScene({ defaultTitle: 'Rain', defaultScript: 'It rains all day.' }),
        ChatbotThreadSituationEditModal: () => writeSituation(),
        ChatbotThreadOptionsModal: () =>
          showOptions({ modal: <ThemedText>ChatbotThreadOptionsModal</ThemedText> }),
      }}
    />
  );
}

function Photos() {
  const [photos, setPhotos] = useState(
    ['AppIcon', 'creator'].map((name) => ({
      uri: `${CDN_IMAGE_URL}${name}.png`,
      type: 'image/png',
      fileName: name,
    })),
  );
  return (
    <SelectedChatPhoto
      photos={photos}
      onRemovePhoto={(index) => setPhotos(removeElementAtIndexImmutable(photos, index))}
    />
  );
}

/** Components that no room uses at the moment. */
export const gallery: readonly GallerySection[] = [
  {
    title: 'Former dialogs of rooms',
    isInRoom: true,
    render() {
      // The service has none of them any more.
      answerWith('getGlobalChatbotInstructionsByIds', modes);
      return <FormerDialogs />;
    },
  },
  { title: 'SelectedChatPhoto', isInRoom: true, render: () => <Photos /> },
];
