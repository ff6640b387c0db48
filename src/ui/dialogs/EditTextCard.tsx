import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isBlank } from '@/i18n/isBlank';
import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { growingField } from '@/ui/controls/growingField';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import { type TextLimit, useTextLimit } from '@/ui/controls/useTextLimit';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ModalCard } from './ModalCard';
import { ModalHeader } from './ModalHeader';
import { FirstInput } from './ModalWindow';
import { forgetText, useKeptText } from './useKeptText';

export type EditTextOptions = {
  title: string;
  /** Below the title. */
  description?: string;
  /** Above the field, where it is not the only one. */
  label?: string;
  defaultValue?: string;
  /** The text of an earlier attempt that could not be saved. */
  draft?: string;
  /** Under this name the phone keeps what is typed, until `forgetText`. */
  keepAs?: string;
  placeholder?: string;
  /** A text that was longer before may keep its length, unless the limit is firm. */
  limit?: TextLimit;
  hasFirmLimit?: boolean;
  /** 1 unless given; with 0 the text may be empty. */
  minLength?: number;
  /** Spaces around the text neither count nor reach the answer. */
  isTrimmed?: boolean;
  mayStayTheSame?: boolean;
  /** "complete" unless told otherwise. */
  submitKey?: TextKey;
  /**
   * What a person reads who presses the button with a text that cannot be sent. Without it the button
   * is disabled until the text can be.
   */
  complaints?: { empty: string; tooLong?: string };
};

type EditTextCardProps = {
  onSubmit: (text: string) => void;
  onClose: () => void;
  /** Stands between the field and the button, such as a second field or a switch. */
  children?: ReactNode;
  /** Something in `children` was changed, which a tap beside the card must not throw away. */
  hasOtherChanges?: boolean;
} & EditTextOptions;

/** The card for changing a longer text that exists already. */
export function EditTextCard({
  title,
  description,
  label,
  defaultValue = '',
  draft,
  keepAs,
  placeholder,
  limit,
  hasFirmLimit = false,
  minLength = 1,
  isTrimmed = false,
  mayStayTheSame = false,
  submitKey = 'complete',
  complaints,
  onSubmit,
  onClose,
  children,
  hasOtherChanges = false,
}: EditTextCardProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const usualLimit = useTextLimit(limit);
  const [text, setText] = useKeptText({ original: defaultValue, draft, name: keepAs });
  const [wasRefused, setWasRefused] = useState(false);

  const answer = isTrimmed ? text.trim() : text;
  const maxLength = usualLimit && Math.max(usualLimit, hasFirmLimit ? 0 : defaultValue.length);
  const isTooShort = answer.length < minLength || (minLength > 0 && isBlank(answer));
  const isTooLong = maxLength !== undefined && answer.length > maxLength;
  const isFaulty = isTooShort || isTooLong;
  const isChanged = text !== defaultValue;
  const canSubmit = !isFaulty && (isChanged || mayStayTheSame);
  const canPress = canSubmit || (isFaulty && complaints !== undefined);

  const tooLong = complaints?.tooLong ?? translations['MultilineInputModal.warning.maximumLength'];
  const complaint = isTooLong ? tooLong : isTooShort && wasRefused && complaints?.empty;

  function submit() {
    if (!canSubmit) return setWasRefused(true);
    setText(answer);
    onSubmit(answer);
  }

  function giveUp() {
    if (keepAs) forgetText(keepAs);
    onClose();
  }

  return (
    <ModalCard
      width={320}
      onRequestClose={giveUp}
      // A tap beside the card does not close it once something was changed.
      onBackdropPress={isChanged || hasOtherChanges ? undefined : giveUp}
      style={styles.card}
      footer={
        <Button
          type="bg"
          color={canPress ? 'primary' : 'gray'}
          disabled={!canPress}
          onPress={submit}
        >
          {translations[submitKey]}
        </Button>
      }
    >
      <ModalHeader title={title} onClose={giveUp} />
      {description && (
        <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
          {description}
        </ThemedText>
      )}
      {complaint && (
        <ThemedText role="alert" variant="Cp12" color={tokens['text-status-error']}>
          {complaint}
        </ThemedText>
      )}
      <View style={styles.field}>
        {label ? <ThemedText variant="h14">{label}</ThemedText> : null}
        <FirstInput
          aria-label={label || title}
          multiline
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          size="unstyled"
          status={complaint ? 'danger' : 'basic'}
          containerStyle={styles.box}
          style={[styles.text, growingField]}
        />
        {maxLength !== undefined && text !== '' && (
          <LengthCounter
            length={text.length}
            limit={maxLength}
            form="brackets"
            isAlert={isTooLong}
          />
        )}
      </View>
      {children}
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  field: { gap: 6 },
  box: { borderRadius: 10, paddingVertical: 12 },
  text: { minHeight: 100, maxHeight: 240, textAlignVertical: 'top' },
});
