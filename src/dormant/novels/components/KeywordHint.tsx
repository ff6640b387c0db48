/*
 * Draws one hint beside the icon of the character, either as its text or as a locked box with a
 * price. It keeps no state: a press calls `onOpen`, and the text appears when the parent passes it
 * in. The parent therefore decides what counts as bought.
 */
import { StyleSheet, View } from 'react-native';

import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { novelTexts } from '@/features/novels/texts';
import { JamBadge } from '@/ui/controls/JamBadge';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type KeywordHintProps = {
  chatbotId: string;
  /** Undefined until the reader has bought it. */
  text?: string | null;
  /**
   * Just for display in the badge. The amount isn't handed to `onOpen`.
   */
  price: number;
  /**
   * Has an effect on the locked box alone, since an open hint has nothing to press.
   */
  disabled: boolean;
  onOpen: () => Promise<void>;
};

export function KeywordHint({ chatbotId, text, price, disabled, onOpen }: KeywordHintProps) {
  const { tokens } = useAppearance();
  // Both states share this style, so a hint keeps its place and colour when it opens.
  const area = [styles.area, { backgroundColor: tokens['base-primary-light'] }];
  // The check is for a filled text: null and an empty string show the lock, just as undefined
  // does.
  return (
    <View style={styles.row}>
      <ChatbotIcon chatbotId={chatbotId} size={30} />
      {text ? (
        <View style={area}>
          <ThemedText variant="p14" style={styles.text}>
            {text}
          </ThemedText>
        </View>
      ) : (
        <Touchable disabled={disabled} onPress={onOpen} style={area}>
          <SvgIcon name="lock" size={20} color={tokens['base-grayscale-semiStrong']} />
          <View style={[styles.button, { backgroundColor: tokens['base-grayscale-background'] }]}>
            <ThemedText variant="h12" color={tokens['text-pink-primary']}>
              {novelTexts.hidden.open}
            </ThemedText>
            <JamBadge amount={price} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

/**
 * With `minHeight` a short hint is no lower than 88, while a long one can still grow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 88,
    padding: 12,
    borderRadius: 16,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 20,
  },
  text: { textAlign: 'center' },
});
