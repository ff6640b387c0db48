import { useRef } from 'react';
import { useController } from 'react-hook-form';
import { StyleSheet, type TextInputInstance, type ViewInstance } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { PictureButton } from '@/ui/controls/PictureButton';
import { pointAt } from '@/ui/controls/pointAt';
import { GenderChoice } from '@/ui/forms/GenderChoice';
import { ThemedText } from '@/ui/text/ThemedText';

import { useImageUploadOnChatbotForm } from '../hooks/useImageUploadOnChatbotForm';
import { useNicknameTip } from '../hooks/useNicknameTip';
import { authoringTexts } from '../texts';
import { CharacterSettingSection } from './CharacterSettingSection';
import { ChatbotField } from './ChatbotField';
import { useChatbotFormContext } from './ChatbotFormProvider';
import { FieldPlace } from './FieldPlace';
import { HashtagRow } from './HashtagRow';
import { PreviewButton } from './PreviewButton';

const texts = authoringTexts;

/** The part of the character that everybody sees. */
export function ProfileSection() {
  const { translations } = useTranslations();
  const showTip = useNicknameTip();
  const { control } = useChatbotFormContext().form;
  const age = useRef<TextInputInstance>(null);
  const job = useRef<TextInputInstance>(null);
  const description = useRef<TextInputInstance>(null);
  return (
    <CharacterSettingSection>
      <PreviewButton type="profile" />
      <ThemedText role="heading" aria-level={2} variant="h18">
        {translations['create_character.profile.title']}
      </ThemedText>
      <ProfilePicture />
      <GenderChoice control={control} name="gender" otherKey="gender.other" />
      <ChatbotField
        name="characterName"
        label={translations['create_character.name.label']}
        placeholder={texts.namePlaceholder}
        next={age}
      />
      <ChatbotField
        ref={age}
        name="age"
        label={translations['create_character.age.label']}
        placeholder={translations['chatbotSetting.age.placeholder']}
        next={job}
      />
      <ChatbotField
        ref={job}
        name="job"
        label={translations['create_character.job.label']}
        placeholder={translations['chatbotSetting.job.placeholder']}
        next={description}
      />
      <ChatbotField
        ref={description}
        name="description"
        label={texts.description}
        placeholder={texts.descriptionPlaceholder}
        isOptional
        multiline
        labelRightComponent={
          <IconButton
            name="info-circle"
            label={texts.tip}
            variant="naked"
            size={20}
            onPress={showTip}
          />
        }
      />
      <ChatbotField
        name="backgroundStory"
        label={texts.backgroundStory}
        labelDescription={texts.shownToAll}
        placeholder={texts.backgroundStoryPlaceholder}
        isOptional
        multiline
        containerStyle={styles.story}
      />
      <HashtagRow />
    </CharacterSettingSection>
  );
}

function ProfilePicture() {
  const { control } = useChatbotFormContext().form;
  const { translations } = useTranslations();
  const {
    field: { ref },
    fieldState: { error },
  } = useController({ control, name: 'chatbotImageUrl' });
  const { uri, pickImage } = useImageUploadOnChatbotForm('chatbotImageUrl');
  return (
    <FieldPlace name="chatbotImageUrl">
      <PictureButton
        ref={(button: ViewInstance | null) => ref(button && { focus: () => pointAt(button) })}
        uri={uri}
        onPress={pickImage}
        size={88}
        emptyIcon="no-character"
        complaint={error && translations['create_character.profile_picture.error.empty']}
      />
    </FieldPlace>
  );
}

const styles = StyleSheet.create({ story: { minHeight: 180 } });
