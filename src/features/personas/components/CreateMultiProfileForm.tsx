import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { FormField } from '@/ui/controls/FormField';

import { personaLimits, type PersonaValues } from '../personaValues';
import { GenderChoice } from './GenderChoice';

/** What there is to say of a persona. */
export function CreateMultiProfileForm({ control }: { control: Control<PersonaValues> }) {
  const { translations } = useTranslations();
  const texts = fixedTexts.personas;
  return (
    <View style={styles.fields}>
      <GenderChoice control={control} />
      <FormField
        control={control}
        name="name"
        limit={personaLimits.name}
        rules={{ validate: (name) => name.trim() !== '' || translations['ui.required'] }}
        label={translations['chatbotSetting.name']}
        optionalLabel={`(${translations.required})`}
        placeholder={translations['chatbotSetting.name.placeholder']}
      />
      <FormField
        control={control}
        name="age"
        limit={personaLimits.age}
        label={translations['create_character.age.label']}
        placeholder={texts.agePlaceholder}
      />
      <FormField
        control={control}
        name="job"
        limit={personaLimits.job}
        label={translations['create_character.job.label']}
        placeholder={texts.jobPlaceholder}
      />
      <FormField
        control={control}
        name="basicInfo"
        limit={personaLimits.basicInfo}
        counter="spaced"
        multiline
        label={translations['multiProfile.basicInfo.title']}
        placeholder={translations['multiProfile.basicInfo.placeholder']}
        containerStyle={styles.longField}
      />
      <FormField
        control={control}
        name="speechPattern"
        limit={personaLimits.speechPattern}
        counter="spaced"
        multiline
        label={translations['create_character.character_sheet.speech_pattern.title']}
        placeholder={translations['chatbotSetting.speechPattern.placeholder']}
        containerStyle={styles.longField}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 20 },
  longField: { height: 180 },
});
