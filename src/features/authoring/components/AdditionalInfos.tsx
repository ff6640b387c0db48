import { type RefObject, useRef } from 'react';
import { useController, useFieldArray } from 'react-hook-form';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { fillNumber } from '@/i18n/koreanParticles';
import { withBrackets } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { IconButton } from '@/ui/controls/IconButton';
import { Input, type InputProps } from '@/ui/controls/Input';
import { leadTo } from '@/ui/controls/leadTo';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { FieldRemark } from '@/ui/forms/FieldRemark';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ADDITIONAL_INFO_MAX_LENGTH, MAX_ADDITIONAL_INFOS } from '../form/chatbotFormRules';
import { useChatbotFormContext } from './ChatbotFormProvider';
import { FieldPlace } from './FieldPlace';

/** More facts about the character. Each has a title. */
export function AdditionalInfos() {
  const { appLanguage, translations } = useTranslations();
  const { control } = useChatbotFormContext().form;
  const { fields, append, remove } = useFieldArray({ control, name: 'additionalInfos' });
  const addTitle = translations['create_character.character_sheet.additional_info.add_button'];
  return (
    <View style={styles.list}>
      {fields.map(({ id }, index) => (
        <AdditionalInfo key={id} index={index} onRemove={() => remove(index)} />
      ))}
      <Button
        variant="border"
        size="medium"
        startIconName="plus"
        disabled={fields.length >= MAX_ADDITIONAL_INFOS}
        onPress={() => append({ title: '', content: '' }, { shouldFocus: false })}
      >
        {withBrackets(appLanguage, addTitle, `${fields.length}/${MAX_ADDITIONAL_INFOS}`)}
      </Button>
    </View>
  );
}

type AdditionalInfoProps = { index: number; onRemove: () => void };

function AdditionalInfo({ index, onRemove }: AdditionalInfoProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const confirm = useConfirm();
  const content = useRef<TextInputInstance>(null);
  const heading = `${translations.additional_info} ${index + 1}`;

  async function remove() {
    const isSure = await confirm({
      title: fillNumber(translations['create_character.additional_info.remove.title'], index + 1),
      confirmTitle: translations.remove,
      isDestructive: true,
    });
    if (isSure) onRemove();
  }

  return (
    <FieldPlace
      name={`additionalInfos.${index}`}
      role="group"
      aria-label={heading}
      style={styles.info}
    >
      <View style={styles.heading}>
        <ThemedText variant="h14" color={tokens['text-grayscale-secondary']}>
          {heading}
        </ThemedText>
        <IconButton
          name="round-minus"
          label={`${translations.remove} ${heading}`}
          variant="naked"
          size={20}
          color={tokens['base-status-error']}
          onPress={remove}
        />
      </View>
      <InfoText index={index} part="title" next={content} />
      <InfoText ref={content} index={index} part="content" />
    </FieldPlace>
  );
}

type InfoTextProps = {
  ref?: RefObject<TextInputInstance | null>;
  index: number;
  part: 'title' | 'content';
} & Pick<InputProps, 'next'>;

function InfoText({ ref, index, part, next }: InfoTextProps) {
  const { translations } = useTranslations();
  const { control } = useChatbotFormContext().form;
  const {
    field: { ref: register, value, onChange, onBlur },
    fieldState: { error },
  } = useController({ control, name: `additionalInfos.${index}.${part}` });
  const isContent = part === 'content';
  return (
    <View style={styles.text}>
      <Input
        ref={(field) => {
          if (ref) ref.current = field;
          register(field && { focus: () => leadTo(field) });
        }}
        value={value}
        onChangeText={onChange}
        onBlur={onBlur}
        status={error ? 'danger' : 'basic'}
        complaint={error?.message}
        size={isContent ? 'unstyled' : 'xsmall'}
        multiline={isContent}
        next={next}
        placeholder={translations[`chatbotSetting.additionalInfo.${part}.placeholder`]}
        containerStyle={isContent && styles.content}
        style={isContent && styles.contentText}
      />
      <FieldRemark
        error={error}
        length={value.length}
        limit={ADDITIONAL_INFO_MAX_LENGTH[part]}
        counter="spaced"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20 },
  info: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { gap: 4 },
  content: { alignItems: 'stretch', height: 120, paddingVertical: 12, borderRadius: 10 },
  contentText: { textAlignVertical: 'top' },
});
