/*
 * Draws the options of a script as coloured buttons and reports the chosen one through `onChoose`.
 * The first option goes through `buy`, which passes at once for a reader who has already paid and
 * otherwise asks, purchases and then passes. The other options are reported directly. The price
 * comes from a content point, and the same number stands in the badge and in the question. The
 * component doesn't move the story itself; its parent does that in `onChoose`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { answerOf } from '@/api/cache/answerOf';
import { useIsChatbotEpisodeScriptPaidUser } from '@/api/novels/queries';
import type { EpisodeAddress, EpisodeOption } from '@/api/novels/records';
import { ContentId } from '@/dormant/shared/api/content-points/ContentId';
import { priceOf, useContentPoint } from '@/dormant/shared/api/content-points/queries';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { JamBadge } from '@/ui/controls/JamBadge';
import { Touchable } from '@/ui/controls/Touchable';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { textShadow } from '@/ui/theme/textShadow';

import { usePurchaseChatbotEpisodeScriptMutation } from '../api/mutations';

/**
 * Stands in while the content point hasn't loaded or has no price. Because of `??`, a price of 0
 * would be kept and not replaced by 5.
 */
const USUAL_PRICE = 5;

/** The colours of the options, one after the other. */
const colors = [
  ['#FDADCC', '#FF5796'],
  ['#62C7FF', '#4A63E9'],
] as const;

type EpisodeChoiceProps = EpisodeAddress & {
  scriptId: string;
  options: readonly EpisodeOption[];
  onChoose: (option: EpisodeOption) => void;
};

/** Lets the reader choose how the story goes on. The first option costs jam. */
export function EpisodeChoice({
  novelId,
  episodeId,
  scriptId,
  options,
  onChoose,
}: EpisodeChoiceProps) {
  const { uid, toReader } = useReader();
  const { data: point } = useContentPoint(ContentId.PURCHASE_CHATBOT_NOVEL_EPISODE_SCRIPT);
  const price = priceOf(point) ?? USUAL_PRICE;
  // The whole query is kept, not just its data, because `buy` hands it to `answerOf` and the badge
  // needs its loading state.
  const paid = useIsChatbotEpisodeScriptPaidUser({ novelId, episodeId, scriptId, uid });
  const { mutateAsync: purchase, isPending } = usePurchaseChatbotEpisodeScriptMutation();
  const { show: askToBuy } = useAsyncModal(AgreeModal);

  /** Resolves with true if the reader may go on with the first option. */
  async function buy(): Promise<boolean> {
    // This has to come before the dialog, or a reader who returns to a paid script would be asked
    // to pay again.
    if (await answerOf(paid)) return true;
    const address = { novelId, episodeId };
    // Two events frame the question: this one counts those who are asked, and the later one those
    // who agree.
    AnalyticsService.track('ClickEpisodePaidSelection', address);
    const isMeant = await askOrNull(
      askToBuy({
        ...novelTexts.choice,
        desc: fillPlaceholders(novelTexts.choice.desc, price),
        showCancelButton: true,
        showCloseButton: false,
      }),
    );
    // A cancelled dialog ends here. Nothing is bought, and the options stay open for another
    // press.
    if (!isMeant) return false;
    AnalyticsService.track('PurchaseEpisodeSelection', address);
    // The purchase is awaited before the story may go on. If it fails, the error leaves `buy`, and
    // `onChoose` isn't called. The selection 0 is the index of the first option.
    await purchase({ ...address, scriptId, uid, selection: 0 });
    return true;
  }

  async function chooseFirst(option: EpisodeOption) {
    if (await buy()) onChoose(option);
  }

  // During a purchase every option is disabled, so the reader can't take another path while
  // paying. The badge waits until the paid query has loaded, so a reader who has paid doesn't see
  // a price flash up. The index in the key keeps two options with the same title apart. Colours
  // alternate: options 0 and 2 get the first pair, 1 and 3 the second.
  return (
    <View style={styles.options}>
      {options.map((option, index) => (
        <Touchable
          key={`${index} ${option.title}`}
          disabled={isPending}
          onPress={() => (index === 0 ? chooseFirst(option) : onChoose(option))}
          style={styles.option}
        >
          <LinearGradient
            colors={colors[index % 2 === 0 ? 0 : 1]}
            // The gradient runs almost from left to right.
            start={{ x: 0, y: 0.45 }}
            end={{ x: 1, y: 0.55 }}
            style={StyleSheet.absoluteFill}
          />
          <ThemedText variant="h14" color={Palette.base._0} style={styles.title}>
            {toReader(option.title)}
          </ThemedText>
          {index === 0 && !paid.data && !paid.isLoading && (
            <JamBadge amount={price} prevPrice={point?.pointAmount} />
          )}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * With "box-none" the container takes no touches itself, so a tap in the gap between two options
 * reaches what lies below.
 */
const styles = StyleSheet.create({
  options: { gap: 10, pointerEvents: 'box-none' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 12,
    overflow: 'hidden',
  },
  title: { flexShrink: 1, textAlign: 'center', ...textShadow },
});
