import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';

import { FormField } from './FormField';
import { GenderChoice } from './GenderChoice';

function Form() {
  const { translations } = useTranslations();
  const { control, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { name: '', about: '', gender: 'OTHER' as const },
  });
  return (
    <Sample name="limits of the language, checked while typing and on submit">
      <View style={{ gap: 12 }}>
        <FormField
          control={control}
          name="name"
          label={translations['chatbotSetting.name']}
          optionalLabel={`(${translations['required']})`}
          placeholder={translations['chatbotSetting.name.placeholder']}
          limit={{ short: 15, long: 20 }}
          rules={{ required: translations['chatbotSetting.name.placeholder'] }}
        />
        <GenderChoice control={control} name="gender" otherKey="gender.other" />
        <FormField
          control={control}
          name="about"
          label={translations['multiProfile.basicInfo.title']}
          placeholder={translations['multiProfile.basicInfo.placeholder']}
          limit={{ short: 700, long: 1000 }}
          counter="spaced"
          multiline
          containerStyle={{ minHeight: 180 }}
        />
        <Button onPress={handleSubmit(() => {})}>{translations['confirm']}</Button>
      </View>
    </Sample>
  );
}

export const gallery: GallerySection[] = [
  { title: 'FormField, GenderChoice', render: () => <Form /> },
];
