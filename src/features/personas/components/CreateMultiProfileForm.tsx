import { useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { fixedTexts } from '@/i18n/fixedTexts';
import { isBlank } from '@/i18n/isBlank';
import { inBrackets } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { FormField } from '@/ui/forms/FormField';
import { GenderChoice } from '@/ui/forms/GenderChoice';

import { personaLimits, type PersonaValues } from '../personaValues';

/** The fields of a persona. Despite its name, this form also edits existing personas. */
export function CreateMultiProfileForm({ form }: { form: UseFormReturn<PersonaValues> }) {
  const { appLanguage, translations } = useTranslations();
  const { control } = form;
  const age = useRef<TextInputInstance>(null);
  const job = useRef<TextInputInstance>(null);
  const basicInfo = useRef<TextInputInstance>(null);
  const texts = fixedTexts.personas;
  const tooLong = translations['create_character.additional_info.title.error.max_length'];
  return (
    <View style={styles.fields}>
      <GenderChoice control={control} name="gender" otherKey="gender.unknown" />
      <FormField
        control={control}
        name="name"
        limit={personaLimits.name}
        limitMessage={tooLong}
        rules={{
          validate: (name) => !isBlank(name) || translations['create_character.error.required'],
        }}
        label={translations['chatbotSetting.name']}
        optionalLabel={inBrackets(appLanguage, translations.required)}
        placeholder={translations['chatbotSetting.name.placeholder']}
        next={age}
      />
      <FormField
        ref={age}
        control={control}
        name="age"
        limit={personaLimits.age}
        limitMessage={tooLong}
        label={translations['create_character.age.label']}
        placeholder={texts.agePlaceholder}
        next={job}
      />
      <FormField
        ref={job}
        control={control}
        name="job"
        limit={personaLimits.job}
        limitMessage={tooLong}
        label={translations['create_character.job.label']}
        placeholder={texts.jobPlaceholder}
        next={basicInfo}
      />
      <FormField
        ref={basicInfo}
        control={control}
        name="basicInfo"
        limit={personaLimits.basicInfo}
        limitMessage={tooLong}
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
        limitMessage={translations['create_character.speech_pattern.error']}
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
  longField: { minHeight: 180 },
});
