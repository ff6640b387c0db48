import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Input } from '@/ui/controls/Input';
import { Radio } from '@/ui/controls/Radio';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColors } from '@/ui/theme/primitiveColors';
import { useAppearance } from '@/ui/theme/useAppearance';

import type { AsyncModalProps } from './asyncModals';
import { createAsyncModal } from './createAsyncModal';
import { ModalCard } from './ModalCard';
import { ModalHeader } from './ModalHeader';

export type Reason = {
  /** "etc" lets the person write a reason of their own. */
  key: string;
  title: string;
  description?: string;
};

type ReasonModalParams = {
  title: string;
  titlePosition?: 'left' | 'center';
  subTitle?: string;
  /** Stands above the reasons. */
  children?: ReactNode;
  reportReasons: readonly Reason[];
  etcPlaceholder?: string;
  buttonText: string;
};

type ReasonChoice = {
  /** The chosen title in the person's language, or their own words. */
  reason: string;
  reasonType: string;
};

function ReasonModalBody({
  title,
  titlePosition = 'center',
  subTitle,
  children,
  reportReasons,
  etcPlaceholder,
  buttonText,
  resolveAndHide,
  hide,
}: ReasonModalParams & AsyncModalProps<ReasonChoice>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const [{ reason, reasonType }, setChoice] = useState<ReasonChoice>({
    reason: '',
    reasonType: '',
  });
  const canSubmit = reason !== '';

  return (
    <ModalCard onRequestClose={hide} backdropColor={PrimitiveColors.etc.black30}>
      <ModalHeader title={title} titlePosition={titlePosition} onClose={hide} />
      {subTitle ? <ThemedText variant="h16">{subTitle}</ThemedText> : null}
      {children}
      <View role="radiogroup" aria-label={subTitle ?? title} style={styles.reasons}>
        {reportReasons.map((each) => {
          const isOwn = each.key === 'etc';
          const isChosen = each.key === reasonType;
          return (
            <View key={each.key} style={styles.reason}>
              <Touchable
                role="radio"
                aria-checked={isChosen}
                style={styles.row}
                onPress={() => {
                  if (isChosen) return;
                  setChoice({ reason: isOwn ? '' : each.title, reasonType: each.key });
                }}
              >
                <Radio checked={isChosen} style={styles.mark} />
                <View style={styles.texts}>
                  <ThemedText variant="p14">{each.title}</ThemedText>
                  {each.description ? (
                    <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
                      {each.description}
                    </ThemedText>
                  ) : null}
                </View>
              </Touchable>
              {isOwn && isChosen && (
                <Input
                  autoFocus
                  multiline
                  aria-label={etcPlaceholder ?? translations['ui.required']}
                  placeholder={etcPlaceholder}
                  value={reason}
                  onChangeText={(words) => setChoice({ reason: words, reasonType: 'etc' })}
                  size="unstyled"
                  containerStyle={styles.ownReason}
                  style={styles.ownWords}
                />
              )}
            </View>
          );
        })}
      </View>
      <Button
        type="bg"
        color={canSubmit ? 'primary' : 'gray'}
        disabled={!canSubmit}
        onPress={() => void resolveAndHide({ reason, reasonType })}
      >
        {buttonText}
      </Button>
    </ModalCard>
  );
}

/** Asks why: one reason of several, or the person's own words. */
export const ReasonModal = createAsyncModal<ReasonModalParams, ReasonChoice>(
  'ReasonModal',
  ReasonModalBody,
);

const styles = StyleSheet.create({
  reasons: { gap: 12 },
  reason: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 32 },
  mark: { flexShrink: 0 },
  texts: { flexShrink: 1, gap: 2 },
  ownReason: { height: 80, borderRadius: 10, paddingVertical: 10 },
  ownWords: { height: '100%', textAlignVertical: 'top' },
});
