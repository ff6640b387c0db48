import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { Radio } from '@/ui/controls/Radio';
import { ThemedText } from '@/ui/text/ThemedText';

import type { PersonaValues } from '../personaValues';

const genders = [
  { value: 'MALE', text: 'male' },
  { value: 'FEMALE', text: 'female' },
  { value: 'OTHER', text: 'gender.unknown' },
] as const;

export function GenderChoice({ control }: { control: Control<PersonaValues> }) {
  const { translations } = useTranslations();
  const {
    field: { value: chosen, onChange },
  } = useController({ control, name: 'gender' });
  return (
    <View style={styles.group}>
      <ThemedText variant="h14">{translations.gender}</ThemedText>
      <ChoiceGroup label={translations.gender} style={styles.choices}>
        {genders.map(({ value, text }) => (
          <Radio key={value} checked={value === chosen} onChange={() => onChange(value)}>
            {translations[text]}
          </Radio>
        ))}
      </ChoiceGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 12 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 12 },
});
