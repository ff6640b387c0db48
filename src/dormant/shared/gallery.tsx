/*
 * Lists samples of the shared components for a gallery of the interface. Each entry pairs a title
 * with a function that renders a small component, so hooks run inside that component and not in
 * the list. Only the picker sample keeps state, to show the chosen character after the dialog
 * closes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { ThemedText } from '@/ui/text/ThemedText';

import { ChatbotSelectModal } from './components/ChatbotSelectModal';
import { ChosenCharacter } from './components/ChosenCharacter';
import { CommentRow } from './components/CommentRow';
import { UserName } from './components/UserName';

/**
 * Stands for an account that cannot be found, so that the samples show the withdrawn look.
 */
const GONE = 'nobody-has-this-id';
const WORDS = 'Rainy days, cocoa, old friends';
const nothing = () => {};

const Names = () => (
  <Sample name="known, withdrawn" isRow>
    <UserName userId={useAuthUser()?.id} />
    <UserName userId={GONE} />
  </Sample>
);

/**
 * The negative margin cancels the 20 that each row adds at its sides.
 */
const Comments = () => (
  <View style={{ marginHorizontal: -20 }}>
    <CommentRow userId="ao" pictureSize={28} onPress={nothing} onPressAuthor={nothing}>
      <ThemedText variant="p14">{WORDS}</ThemedText>
    </CommentRow>
    <CommentRow userId={GONE} pictureSize={40} time="2026/5/1 12:34">
      <ThemedText>{WORDS}</ThemedText>
    </CommentRow>
  </View>
);

function Picker() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(ChatbotSelectModal);
  const [chatbotId, setChatbotId] = useState('');
  // A null answer keeps the present id. The empty id of the own profile is not null, so `??` lets
  // it through and the prompt returns.
  const choose = async () =>
    setChatbotId((await askOrNull(show({ defaultChatbotId: chatbotId })))?.chatbotId ?? chatbotId);
  return (
    <ChosenCharacter
      chatbotId={chatbotId}
      prompt={translations['chatbotSettingScreen.selectCharacter']}
      onPress={choose}
    />
  );
}

export const gallery: GallerySection[] = [
  { title: 'UserName', render: () => <Names /> },
  { title: 'CommentRow', render: () => <Comments /> },
  { title: 'ChosenCharacter, ChatbotSelectModal', render: () => <Picker /> },
];
