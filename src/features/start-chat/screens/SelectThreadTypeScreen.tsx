import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ThreadType } from '@/api/threads/contract';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { Touchable } from '@/ui/controls/Touchable';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useCreateNewThread } from '../hooks/useCreateNewThread';

type Kind = {
  type: ThreadType;
  title: string;
  description: string;
  mark: string;
  icon: IconName;
};

/** The kinds of chat a person can choose from before it begins. */
export function SelectThreadTypeScreen() {
  const { chatbotId, situationDescription } = useScreenParams('SelectThreadType');
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { handleCreateNewThread } = useCreateNewThread({ chatbotId, situationDescription });
  const [type, setType] = useState<ThreadType>('PREMIUM');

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
    if (threadId) navigation.replace('ChatbotThread', { threadId });
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <ScrollView contentContainerStyle={styles.list}>
        <ThemedText role="heading" variant="Hd20">
          {translations['app.threadType.title']}
        </ThemedText>
        <View
          role="radiogroup"
          aria-label={translations['app.threadType.title']}
          style={styles.cards}
        >
          {kinds.map((kind) => (
            <KindCard
              key={kind.type}
              kind={kind}
              isSelected={kind.type === type}
              onSelect={() => setType(kind.type)}
            />
          ))}
        </View>
      </ScrollView>
      <Button onPress={start} style={styles.next}>
        {translations['chatbotthreadscreen.nextbtnlabel']}
      </Button>
    </AppearanceSafeArea>
  );
}

type KindCardProps = {
  kind: Kind;
  isSelected: boolean;
  onSelect: () => void;
};

function KindCard({ kind, isSelected, onSelect }: KindCardProps) {
  const { tokens } = useAppearance();
  const backgroundColor = tokens['base-primary-light'];
  const borderColor = isSelected ? tokens['base-primary-strong'] : backgroundColor;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
      style={[styles.card, { backgroundColor, borderColor }]}
    >
      <View style={styles.heading}>
        <SvgIcon name={kind.icon} size={24} />
        <ThemedText variant="Hd18" style={styles.title}>
          {kind.title}
        </ThemedText>
        <Chip status="border" label={kind.mark} />
      </View>
      <ThemedText variant="Bd14" color={tokens['text-grayscale-secondary']}>
        {kind.description}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24, padding: 20 },
  cards: { gap: 20 },
  card: { gap: 10, padding: 20, borderWidth: 2, borderRadius: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  next: { margin: 20 },
});
