import { StyleSheet } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

/** The result of a query for characters. */
export type OfferedCharacters = {
  data: readonly Chatbot[] | undefined;
  error: unknown;
  refetch: () => Promise<unknown>;
};

type NoCharactersProps = {
  characters: OfferedCharacters;
  /** Tells people without characters what they can do. */
  advice?: string;
};

/** Shown if there is no character to choose, or if the characters could not be loaded. */
export function NoCharacters({ characters: { data, refetch }, advice }: NoCharactersProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  if (!data) {
    return <LoadFailure retry={refetch} />;
  }
  return (
    <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']} style={styles.text}>
      {translations['app.chatbotSelectModal.noCharacter']}
      {'\n'}
      {advice ?? translations['app.chatbotSelectModal.defaultEmptyMessage']}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 30, textAlign: 'center' } });
