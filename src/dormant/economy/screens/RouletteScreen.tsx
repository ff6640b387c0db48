/*
 * Shows the wheel, its texts and the button, while `useRoulette` decides what happens on a press
 * and at the end of a turn. The outer component checks the language first, so the hooks of the
 * wheel run only where the roulette is offered. The hook's `wheel` ref and `handleEndSpin` both go
 * to the lazily loaded wheel: commands go in through the ref, and the end of the turn comes back
 * through the callback.
 */
import { lazy, Suspense, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useDailyCheckInOperation } from '@/api/rewards/roulette';
import { useChatTicketEnabled } from '@/api/wallet/queries';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { verticalGradient } from '@/ui/theme/verticalGradient';

import { SwitchedOffScreen } from '../components/SwitchedOffScreen';
import { RouletteConfetti } from '../roulette/RouletteConfetti';
import { rouletteItems } from '../roulette/rouletteItems';
import { useRoulette } from '../roulette/useRoulette';

/**
 * The wheel and its libraries load only here, since no other screen needs them. Created again for
 * each try, since `lazy` remembers a request that has failed.
 */
const createWheel = () =>
  lazy(async () => ({ default: (await import('../roulette/RouletteWheel')).RouletteWheel }));

/**
 * The gradient behind the screen is fixed and does not follow the appearance, so the colour of the
 * text is fixed as well.
 */
const white = Palette.base._0;

/** The screen of the wheel, at which people win chat tickets once a day. */
export function RouletteScreen() {
  const { appLanguage } = useTranslations();
  const { dailyRouletteShowableLanguages } = useChatTicketEnabled();
  return dailyRouletteShowableLanguages.includes(appLanguage) ? (
    <Roulette />
  ) : (
    <SwitchedOffScreen />
  );
}

function Roulette() {
  const { translations } = useTranslations();
  // React calls `createWheel` once for each mount and keeps the result, so a new render does not
  // start a new `lazy` component. This state lies outside the `Suspense` below, so it survives
  // while the wheel loads. Leaving the screen and opening it again makes a new request.
  const [RouletteWheel] = useState(createWheel);
  const { data: campaign } = useDailyCheckInOperation();
  const { wheel, hasWon, isDimmed, handlePressSpin, handleEndSpin } = useRoulette();
  // Both are undefined until the campaign has loaded. `finishesAt` is itself the object of
  // placeholder values for the disclaimer, hence the empty object in its absence.
  const { availableMaxJamAmount: amount, finishesAt } = campaign ?? {};

  // The header is outside `Suspense`, so the back button is there while the wheel loads. The
  // button for the turn is inside, so it appears together with the wheel that it controls. It is
  // dimmed by style alone and keeps its `onPress`.
  return (
    <AppearanceSafeArea style={styles.screen}>
      <RouletteConfetti isFalling={hasWon} />
      <ScreenHeader leftComponent={<BackButton color={white} />} />
      <Suspense fallback={<CustomActivityIndicator loading iconColor={white} />}>
        <ScrollView contentContainerStyle={styles.page}>
          <ThemedText role="heading" variant="Hd22" color={white} style={styles.centred}>
            {fillPlaceholders(translations['app.roulette.screen.title'], { amount })}
          </ThemedText>
          <ThemedText variant="Bd14" color={white} style={styles.centred}>
            {translations['app.roulette.screen.desc']}
          </ThemedText>
          <RouletteWheel ref={wheel} rouletteItems={rouletteItems} onEndSpin={handleEndSpin} />
          <ThemedText variant="Cp12" color={white} style={styles.wide}>
            {fillPlaceholders(translations['app.roulette.screen.disclaimer'], finishesAt ?? {})}
          </ThemedText>
        </ScrollView>
        <View style={{ padding: 20 }}>
          <Button onPress={handlePressSpin} style={isDimmed && styles.dimmed}>
            {translations['app.roulette.screen.button']}
          </Button>
        </View>
      </Suspense>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  screen: verticalGradient('#233458', '#0E579A'),
  page: { alignItems: 'center', gap: 16, paddingHorizontal: 20 },
  centred: { textAlign: 'center' },
  wide: { alignSelf: 'stretch' },
  dimmed: { opacity: 0.5 },
});
