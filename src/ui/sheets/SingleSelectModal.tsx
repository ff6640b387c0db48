import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { createAsyncBottomSheetModal } from './createAsyncBottomSheetModal';

type SelectOption<Value extends string = string> = {
  value: Value;
  label: string;
  /** Stands right after the label. */
  accessory?: ReactElement;
};

type SingleSelectModalParams = {
  title?: string;
  options: readonly SelectOption[];
  initialOption?: string;
};

function SingleSelectModalBody({
  title,
  options,
  initialOption = '',
  resolveAndHide,
}: SingleSelectModalParams & AsyncModalProps<{ selectedOption: string }>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const [selectedOption, setSelectedOption] = useState(initialOption);

  return (
    <View style={styles.sheet}>
      {title ? (
        <ModalTitle variant="Hd18" style={styles.title}>
          {title}
        </ModalTitle>
      ) : null}
      <View role="radiogroup" aria-label={title}>
        {options.map(({ value, label, accessory }) => {
          const isSelected = value === selectedOption;
          return (
            <Touchable
              key={value}
              role="radio"
              aria-checked={isSelected}
              onPress={() => setSelectedOption(value)}
              style={styles.row}
            >
              <View style={styles.label}>
                <ThemedText
                  variant="Bd16"
                  color={tokens[isSelected ? 'text-grayscale-primary' : 'text-grayscale-tertiary']}
                  style={styles.words}
                >
                  {label}
                </ThemedText>
                {accessory}
              </View>
              <SvgIcon
                name="check"
                size={24}
                color={tokens[isSelected ? 'base-primary-strong' : 'base-grayscale-medium']}
              />
            </Touchable>
          );
        })}
      </View>
      <Button onPress={() => void resolveAndHide({ selectedOption })}>
        {translations['app.select-finished']}
      </Button>
    </View>
  );
}

/** One choice of several, confirmed by a button. */
export const SingleSelectModal = createAsyncBottomSheetModal<
  SingleSelectModalParams,
  { selectedOption: string }
>('SingleSelectModal', SingleSelectModalBody);

const styles = StyleSheet.create({
  sheet: { gap: 20, padding: 20, paddingTop: 0 },
  title: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    minHeight: 48,
  },
  label: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6 },
  words: { flexShrink: 1 },
});
