/*
 * Shows the kinds of chat as cards and opens a new room when the button is pressed. The character
 * and the situation come from the screen's parameters and go to the hook that creates the thread.
 * Its answer decides what follows: an id leads to the room, and no id leaves the person here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { ThreadType } from '@/api/threads/contract';
import { useCreateNewThread } from '@/features/start-chat/hooks/useCreateNewThread';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';

type Kind = {
  /**
   * Also the key of the card, so two kinds must not share a type.
   */
  type: ThreadType;
  title: string;
  description: string;
  /**
   * A short label, shown in a chip at the end of the card.
   */
  mark: string;
  icon: IconName;
};

/** Lets the person choose the kind of a new chat. */
export function SelectThreadTypeScreen() {
  const { chatbotId, situationDescription } = useScreenParams('SelectThreadType');
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { handleCreateNewThread } = useCreateNewThread({ chatbotId, situationDescription });
  // Must be a type found in `kinds`, or else no card is marked at the start.
  const [type, setType] = useState<ThreadType>('PREMIUM');

  // Built on each render, so that the description follows the translations. The title and the mark
  // come from the fixed texts instead.
  const kinds: Kind[] = [
    {
      type: 'PREMIUM',
      title: fixedTexts.startChat.original,
      description: translations['app.threadType.story.description'],
      mark: fixedTexts.startChat.signature,
      icon: 'heart-emoji',
    },
  ];

  async function start() {
    const threadId = await handleCreateNewThread();
    // The new room takes the place of this screen, so going back does not return to a choice that
    // was already used.
    if (threadId) navigation.replace('ChatbotThread', { threadId });
  }

  // The button stands outside the scroll view, so it stays in reach however long the list is.
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <ScrollView contentContainerStyle={styles.list}>
        <ThemedText role="heading" variant="Hd20">
          {translations['app.threadType.title']}
        </ThemedText>
        <ChoiceGroup label={translations['app.threadType.title']} style={styles.cards}>
          {kinds.map((kind) => (
            <ChoiceRow
              key={kind.type}
              look="frame"
              isChosen={kind.type === type}
              onChoose={() => setType(kind.type)}
              picture={<SvgIcon name={kind.icon} size={24} />}
              title={kind.title}
              end={<Chip status="border" label={kind.mark} />}
              text={kind.description}
              style={styles.card}
            />
          ))}
        </ChoiceGroup>
      </ScrollView>
      <Button onPress={start} style={styles.next}>
        {translations['chatbotthreadscreen.nextbtnlabel']}
      </Button>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24, padding: 20 },
  cards: { gap: 20 },
  card: { padding: 20 },
  next: { margin: 20 },
});
