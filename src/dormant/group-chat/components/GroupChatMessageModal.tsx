/*
 * Asks for an optional or required wish about a character's next line, and resolves with it when
 * the person orders the line. The price and the balance come from queries, the text from local
 * state, and together they decide whether the order button works. Closing the card by the header
 * or by a close request calls hide, so no wish is handed over. The card doesn't create the line
 * itself: the caller gets the wish and can pass it back as a draft if the order fails.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMyPointAmount } from '@/api/points/queries';
import { ContentId } from '@/dormant/shared/api/content-points/ContentId';
import { priceOf, useContentPoint } from '@/dormant/shared/api/content-points/queries';
import { Button } from '@/ui/controls/Button';
import { JamBadge } from '@/ui/controls/JamBadge';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalHeader } from '@/ui/dialogs/ModalHeader';
import { FirstInput } from '@/ui/dialogs/ModalWindow';
import { ThemedText } from '@/ui/text/ThemedText';
import { Typography } from '@/ui/text/typography';
import { Palette } from '@/ui/theme/palette';

import { groupChatTexts } from '../texts';

/**
 * Both the result of the modal and the form of its draft, so a result can be put back in
 * unchanged.
 */
export type LineWish = { message: string };

type GroupChatMessageModalParams = {
  /**
   * Without it there is neither a limit nor a counter under the field.
   */
  maxLength?: number;
  /** True if the character has just spoken. Then the person has to say how it should go on. */
  intentionRequired: boolean;
  /** An earlier wish that failed. */
  draft?: LineWish;
};

const texts = groupChatTexts.line;

function GroupChatMessageModalBody({
  maxLength,
  intentionRequired,
  draft,
  resolveAndHide,
  hide,
}: GroupChatMessageModalParams & AsyncModalProps<LineWish>) {
  const { data: point } = useContentPoint(ContentId.GROUPCHAT_MESSAGE_GENERATION);
  const { currentLanguageAmount: balance } = useMyPointAmount();
  // The draft is read when the modal opens. After that the text belongs to this state, and a
  // changed draft prop wouldn't replace what the person has typed.
  const [message, setMessage] = useState(draft?.message ?? '');

  // Can be undefined, for example before the content point has loaded. Then the badge shows no
  // amount and the button stays disabled. With a price of 30, a balance of 30 is enough and 29
  // isn't.
  const price = priceOf(point);
  // People must know the price before they can order a line.
  const isAffordable = price !== undefined && balance >= price;
  // An empty field passes if the wish is optional. The modal then resolves with an empty message,
  // which the caller has to accept.
  const isGiven = message !== '' || !intentionRequired;
  // The limit itself is still allowed: with a maxLength of 100, a text of 100 passes and one of
  // 101 disables the button. The field doesn't cut the text, so people can see by how much they
  // are over.
  const isShort = maxLength === undefined || message.length <= maxLength;
  const canGenerate = isAffordable && isGiven && isShort;

  // The button and the dimmed price both follow canGenerate, so the price looks inactive whenever
  // the order can't be placed. The asterisk or other mark for a required field follows
  // intentionRequired, as do the words next to the label.
  return (
    <ModalCard
      width={320}
      onRequestClose={hide}
      style={styles.card}
      footer={
        <Button
          disabled={!canGenerate}
          startIconName="star"
          end={
            <View style={[styles.price, !canGenerate && styles.dim]}>
              <JamBadge amount={price ?? ''} prevPrice={point?.pointAmount} />
            </View>
          }
          onPress={() => void resolveAndHide({ message })}
        >
          {texts.generate}
        </Button>
      }
    >
      <ModalHeader title={texts.title} onClose={hide} />
      <View style={styles.field}>
        <ThemedText variant="p14" color={Palette.base._80} required={intentionRequired}>
          {`${texts.intention} ${intentionRequired ? texts.required : texts.optional}`}
        </ThemedText>
        <FirstInput
          aria-label={texts.intention}
          value={message}
          onChangeText={setMessage}
          placeholder={texts.hint}
          style={Typography.p12}
        />
        {maxLength !== undefined && (
          <LengthCounter
            length={message.length}
            limit={maxLength}
            form="brackets"
            isAlert={!canGenerate}
          />
        )}
      </View>
    </ModalCard>
  );
}

/** Asks what a character should say next, and shows the price of the line. */
export const GroupChatMessageModal = createAsyncModal<GroupChatMessageModalParams, LineWish>(
  'GroupChatMessageModal',
  GroupChatMessageModalBody,
);

const styles = StyleSheet.create({
  card: { gap: 20 },
  field: { gap: 8 },
  price: { borderRadius: 20, backgroundColor: Palette.base._0 },
  dim: { opacity: 0.2 },
});
