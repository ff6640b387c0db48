/*
 * Shows the hints of a hidden episode in a dialog and sells them one by one or all together. The
 * episode supplies the texts, and the session tells which of them the reader has bought. Both
 * purchases run through `buy`, and a hint opens when the session data says that it is bought, not
 * when the button is pressed. While a purchase runs, closing, buying and the link to the chat are
 * all blocked. The link resolves the dialog with "chat", and the caller does the rest.
 */
import { StyleSheet, View } from 'react-native';

import { useChatbotEpisode, useChatbotHiddenEpisodeSession } from '@/api/novels/queries';
import { type EpisodeAddress, type EpisodeHintId, hintFlags } from '@/api/novels/records';
import { ContentId } from '@/dormant/shared/api/content-points/ContentId';
import { priceOf, useContentPoint } from '@/dormant/shared/api/content-points/queries';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { novelTexts } from '@/features/novels/texts';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Button } from '@/ui/controls/Button';
import { JamBadge } from '@/ui/controls/JamBadge';
import { Touchable } from '@/ui/controls/Touchable';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalHeader } from '@/ui/dialogs/ModalHeader';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { useAppearance } from '@/ui/theme/useAppearance';

import { usePurchaseHiddenEpisodeHintMutation } from '../api/mutations';
import { KeywordHint } from './KeywordHint';

type HiddenStoryParams = EpisodeAddress & { /** The main character. */ chatbotId: string };

const texts = novelTexts.hidden;
/**
 * These ids are also the keys of the hint texts in the payload and of `hintFlags`, so the names
 * must stay the same in all three. Their order is the order on the screen.
 */
const hintIds = ['hint1', 'hint2', 'hint3'] as const;

/**
 * The rest of the props carries `novelId` and `episodeId`, which the queries and the purchase
 * need.
 */
function HiddenStoryModalBody({
  chatbotId,
  resolveAndHide,
  hide,
  ...address
}: HiddenStoryParams & AsyncModalProps<'chat'>) {
  const { tokens } = useAppearance();
  const name = useChatbotName(chatbotId);
  const { data: episode } = useChatbotEpisode(address);
  const { data: session, isLoading } = useChatbotHiddenEpisodeSession(address);
  const { data: hintPoint } = useContentPoint(ContentId.CHATBOT_EPISODE_HINT);
  const { data: allHintsPoint } = useContentPoint(ContentId.CHATBOT_EPISODE_HINT_MULTI);
  const { mutateAsync: purchase, isPending: isBuying } = usePurchaseHiddenEpisodeHintMutation();
  // The fallback of 10 applies while the content point is missing. A price of 0 would be kept.
  const price = priceOf(hintPoint) ?? 10;
  // An episode may have fewer than three hints. Those without a text get no row and don't count in
  // the total price.
  const written = hintIds.filter((id) => episode?.payload?.[id]);
  // `isHintBought` opens all hints at once. Without it, the flag of the single hint decides.
  const isBought = (id: EpisodeHintId) => session?.isHintBought || session?.[hintFlags[id]];
  // Loading counts as bought here, so the offer for all hints stays off until the session is
  // known. After that, one bought hint is enough to end the offer.
  const isAnyBought = isLoading || hintIds.some(isBought);

  // Takes a single id or "all". No hint is opened here by hand, since the rows depend on the
  // session.
  async function buy(hintId: EpisodeHintId) {
    AnalyticsService.track('PurchaseHiddenStoryHint', { ...address, hintId });
    await purchase({ ...address, hintId });
  }

  /** People who have paid can't close the dialog until the hint is there. */
  const close = () => {
    if (!isBuying) hide();
  };

  // The crossed price is the sum of the single ones: three hints at 10 give 30 beside the 25 for
  // all. A hint that isn't bought is passed as undefined, which makes `KeywordHint` draw its lock.
  // The single hints are disabled during loading too, so a reader can't pay again for one whose
  // flag hasn't arrived.
  return (
    <ModalCard
      onRequestClose={close}
      onBackdropPress={close}
      footer={
        <View style={styles.footer}>
          <Button
            disabled={isAnyBought || isBuying}
            end={
              <View style={styles.price}>
                <JamBadge
                  amount={priceOf(allHintsPoint) ?? 25}
                  prevPrice={price * written.length}
                />
              </View>
            }
            onPress={() => buy('all')}
            style={styles.all}
          >
            {texts.openAll}
          </Button>
          <Touchable disabled={isBuying} onPress={() => resolveAndHide('chat')}>
            <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']} style={styles.link}>
              {texts.chat}
            </ThemedText>
          </Touchable>
        </View>
      }
    >
      <ModalHeader title={name + texts.title} onClose={close} />
      <ThemedText variant="p14" style={styles.centred}>
        {texts.introduction}
      </ThemedText>
      <ThemedText variant="h14">{texts.hints}</ThemedText>
      {written.map((id) => (
        <KeywordHint
          key={id}
          chatbotId={chatbotId}
          text={isBought(id) ? episode?.payload?.[id] : undefined}
          price={price}
          disabled={isLoading || isBuying}
          onOpen={() => buy(id)}
        />
      ))}
      <CustomActivityIndicator loading={isBuying} />
    </ModalCard>
  );
}

/**
 * Sells hints about the keyword of a hidden episode. Resolves with "chat" if the reader wants to go
 * to the chat and hear the keyword.
 */
export const HiddenStoryModal = createAsyncModal<HiddenStoryParams, 'chat'>(
  'HiddenStoryModal',
  HiddenStoryModalBody,
);

/**
 * The button may wrap, so a long label pushes the price onto a second line and doesn't squeeze it.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 16 },
  all: { alignSelf: 'stretch', flexWrap: 'wrap', rowGap: 8, paddingHorizontal: 12 },
  price: { borderRadius: 20, backgroundColor: Palette.base._0 },
  link: { textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
});
