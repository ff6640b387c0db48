/*
 * Lays out a page with a back button, a scrolling part for the title and the caller's content, and
 * a confirm button below. It keeps no state: what was typed, and what confirming does, are up to
 * the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { economyTexts } from '@/features/economy/texts';
import { Button } from '@/ui/controls/Button';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { TypingArea } from '@/ui/layout/TypingArea';
import { ThemedText } from '@/ui/text/ThemedText';
import type { TypographyVariant } from '@/ui/text/typography';

type ReferrerCodePageProps = {
  title: string;
  titleVariant: TypographyVariant;
  onConfirm: () => unknown;
  children: ReactNode;
};

/** A page about the code of a friend, with a button at the bottom. */
export function ReferrerCodePage({
  title,
  titleVariant,
  onConfirm,
  children,
}: ReferrerCodePageProps) {
  // With `keyboardShouldPersistTaps="handled"`, a button among the children reacts to the first
  // tap while the keyboard is open. The footer is outside the scroll view, so the confirm button
  // does not scroll away with long content.
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <TypingArea>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <ThemedText role="heading" variant={titleVariant}>
            {title}
          </ThemedText>
          {children}
        </ScrollView>
        <View style={styles.footer}>
          <Button onPress={onConfirm}>{economyTexts.confirm}</Button>
        </View>
      </TypingArea>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 20 },
  footer: { padding: 20 },
});
