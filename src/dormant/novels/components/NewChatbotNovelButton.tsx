/*
 * Puts the settlement banner above one or two buttons that open pages of the novel website. The
 * start button is there for everyone, and the overview button only for a person who has novels.
 * Both are drawn by NovelButton, which knows nothing of the addresses and just passes its onPress
 * on.
 */
import { StyleSheet, View } from 'react-native';

import { novelTexts } from '@/features/novels/texts';
import { ButtonRow } from '@/ui/controls/ButtonRow';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useOpenWebAddress } from '@/ui/toasts/useOpenWebAddress';

import { novelSite } from '../novelSite';
import { SettlementApplyStandardBanner } from './SettlementApplyStandardBanner';

/** Opens the website on which authors write novels. */
export function NewChatbotNovelButton({ hasNovels }: { hasNovels: boolean }) {
  // Shared by both buttons. Each arrow function returns the promise of this call, so Touchable
  // receives it and not just undefined.
  const open = useOpenWebAddress();
  return (
    <View style={styles.header}>
      <SettlementApplyStandardBanner />
      <ButtonRow>
        <NovelButton title={novelTexts.own.start} onPress={() => open(novelSite.start)} />
        {hasNovels && (
          <NovelButton title={novelTexts.own.overview} onPress={() => open(novelSite.overview)} />
        )}
      </ButtonRow>
    </View>
  );
}

type NovelButtonProps = { title: string; onPress: () => Promise<void> };

/**
 * The pink is used for the icon and the title alike, so the two keep matching if the theme
 * changes.
 */
function NovelButton({ title, onPress }: NovelButtonProps) {
  const { tokens } = useAppearance();
  const pink = tokens['text-pink-primary'];
  return (
    <Touchable
      onPress={onPress}
      style={[styles.button, { backgroundColor: tokens['base-primary-light'] }]}
    >
      <View style={[styles.circle, { backgroundColor: tokens['base-primary-medium'] }]}>
        <SvgIcon name="plus" size={16} color={pink} />
      </View>
      <ThemedText variant="p14" color={pink} style={styles.title}>
        {title}
      </ThemedText>
    </Touchable>
  );
}

/**
 * The circle's radius is half of its side, 16 of 32, which makes it round. The title may shrink,
 * so a long one wraps within the button and does not push past its edge.
 */
const styles = StyleSheet.create({
  header: { gap: 10, paddingHorizontal: 20, paddingVertical: 10 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, borderRadius: 20 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
  },
  title: { flexShrink: 1 },
});
