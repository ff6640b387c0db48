import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';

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
  const [selectedOption, setSelectedOption] = useState(initialOption);

  return (
    <View style={styles.sheet}>
      {title ? (
        <ModalTitle variant="Hd18" style={styles.title}>
          {title}
        </ModalTitle>
      ) : null}
      <ChoiceGroup label={title}>
        {options.map(({ value, label, accessory }) => (
          <ChoiceRow
            key={value}
            look="check"
            isChosen={value === selectedOption}
            onChoose={() => setSelectedOption(value)}
            title={label}
            mark={accessory}
          />
        ))}
      </ChoiceGroup>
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
});
