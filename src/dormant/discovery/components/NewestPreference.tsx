/*
 * Draws a slider over a two-coloured track and, below it, the resulting shares of popular and new
 * characters in percent. The weight belongs to the parent. It is turned into a whole step for the
 * slider, and a moved step is turned back into a weight for onChange. Both shares are worked out
 * from the one weight, so they cannot drift apart.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { joinNames } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { Slider } from '@/ui/controls/Slider';
import { ThemedText } from '@/ui/text/ThemedText';
import { legible } from '@/ui/theme/legible';
import { useAppearance } from '@/ui/theme/useAppearance';

type NewestPreferenceProps = {
  /** The share of new characters, from 0 to 1. */
  weight: number;
  /**
   * Receives a step divided by four, so 0, 0.25, 0.5, 0.75 or 1. A weight between these that comes
   * in as a prop is rounded for the thumb alone: 0.3 gives 1.2 and so step 1, while the text says
   * 30%.
   */
  onChange: (weight: number) => void;
};

/** The slider moves in quarters. */
const STEPS = 4;

/** Lets the person choose the shares of popular and new characters in the recommendations. */
export function NewestPreference({ weight, onChange }: NewestPreferenceProps) {
  const { translations, appLanguage } = useTranslations();
  const { tokens } = useAppearance();
  const title = translations['app.forYouSetting.recommendationPriority.title'];
  const popular = tokens['base-primary-semiStrong'];
  const newest = tokens['base-etc-violet'];
  const share = (name: string, part: number) => `${name} ${Math.round(part * 100)}%`;
  // The larger share is coloured and the other one stays grey. A weight of 0.25 gives 75% popular
  // in colour and 25% new in grey, and at 0.5 both are coloured. The same texts are joined as the
  // slider's spoken value, which is why the visible row is hidden from screen readers.
  const shares = [
    {
      text: share(translations['app.forYouSetting.recommendationPriority.popular'], 1 - weight),
      color: weight <= 0.5 ? popular : undefined,
    },
    {
      text: share(translations['app.forYouSetting.recommendationPriority.new'], weight),
      color: weight >= 0.5 ? newest : undefined,
    },
  ];

  return (
    <View style={styles.section}>
      <ThemedText variant="h14">{title}</ThemedText>
      <View>
        <LinearGradient
          colors={[popular, newest]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.track}
        />
        <Slider
          label={title}
          value={Math.round(weight * STEPS)}
          max={STEPS}
          valueText={joinNames(
            appLanguage,
            shares.map(({ text }) => text),
          )}
          color={newest}
          thumbImageUrl={`${CDN_IMAGE_URL}slider-thumb.png`}
          onChange={(step) => onChange(step / STEPS)}
        />
      </View>
      <View aria-hidden style={styles.shares}>
        {shares.map(({ text, color }) => (
          <ThemedText
            key={text}
            variant="h14"
            color={
              color
                ? legible(color, tokens['base-grayscale-background'])
                : tokens['text-grayscale-tertiary']
            }
          >
            {text}
          </ThemedText>
        ))}
      </View>
    </View>
  );
}

/**
 * The track is centred behind the slider: top moves its upper edge to the middle, and the margin
 * of -2 takes back half of its height of 4. The side insets of 8 keep its ends away from the edges
 * of the slider.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  track: {
    position: 'absolute',
    // The track is below the thumb.
    zIndex: -1,
    top: '50%',
    right: 8,
    left: 8,
    height: 4,
    marginTop: -2,
    borderRadius: 2,
  },
  shares: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
