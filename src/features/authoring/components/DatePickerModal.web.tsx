import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import { createAsyncBottomSheetModal } from '@/ui/sheets/createAsyncBottomSheetModal';
import { ThemedText } from '@/ui/text/ThemedText';
import { Typography } from '@/ui/text/typography';
import { useAppearance } from '@/ui/theme/useAppearance';

import type { DatePickerAnswer, DatePickerParams } from './DatePickerParams';

const fieldValue = (date: Date | undefined) => date && dayjs(date).format('YYYY-MM-DD');

/** A browser's own date field, in a sheet. */
function DatePickerModalBody({
  title,
  initialDate = new Date(),
  minDate,
  maxDate,
  resolveAndHide,
  hide,
}: DatePickerParams & AsyncModalProps<DatePickerAnswer>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const [day, setDay] = useState(fieldValue(initialDate) ?? '');
  const [first, last] = [fieldValue(minDate), fieldValue(maxDate)];
  // A typed day may lie outside of the bounds, which only the browser's calendar keeps.
  const isAllowed = day !== '' && !(first && day < first) && !(last && day > last);
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Touchable onPress={hide}>
          <ThemedText variant="p16">{translations.cancel}</ThemedText>
        </Touchable>
        <ModalTitle variant="h16" style={styles.title}>
          {title}
        </ModalTitle>
        <Touchable
          disabled={!isAllowed}
          onPress={() => resolveAndHide({ date: dayjs(day).toDate() })}
        >
          <ThemedText
            variant="h16"
            color={tokens[isAllowed ? 'text-pink-primary' : 'text-grayscale-tertiary']}
          >
            {translations.confirm}
          </ThemedText>
        </Touchable>
      </View>
      <input
        type="date"
        aria-label={title}
        value={day}
        min={first}
        max={last}
        onChange={({ target }) => setDay(target.value)}
        style={{
          ...Typography.p16,
          padding: 12,
          border: `1px solid ${tokens['base-grayscale-medium']}`,
          borderRadius: 10,
          color: tokens['text-grayscale-primary'],
          background: 'transparent',
        }}
      />
    </View>
  );
}

/** Asks for a day. */
export const DatePickerModal = createAsyncBottomSheetModal<DatePickerParams, DatePickerAnswer>(
  'DatePickerModal',
  DatePickerModalBody,
);

const styles = StyleSheet.create({
  sheet: { gap: 20, padding: 20, paddingTop: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, textAlign: 'center' },
});
