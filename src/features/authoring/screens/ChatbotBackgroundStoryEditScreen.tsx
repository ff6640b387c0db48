import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { LabeledInput } from '@/ui/controls/LabeledInput';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { CHATBOT_FORM_MAX_LENGTH } from '../form/chatbotFormRules';
import { useSaveAndClose } from '../hooks/useSaveAndClose';

const LIMIT = CHATBOT_FORM_MAX_LENGTH.backgroundStory;

/** Rewrites the story with which a character introduces itself. */
export function ChatbotBackgroundStoryEditScreen() {
  const { chatbotId } = useScreenParams('ChatbotBackgroundStoryEdit');
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { data: chatbot } = useChatbotById({ chatbotId });
  // Until something is typed, the field shows the record, however late that comes.
  const [typed, setTyped] = useState<string>();
  const text = typed ?? chatbot?.backgroundStory ?? '';
  const isTooLong = text.length > LIMIT;
  const isChanged = typed !== undefined && typed !== (chatbot?.backgroundStory ?? '');
  const saveAndClose = useSaveAndClose(chatbotId, isChanged);

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={<BackButton />}
        rightComponent={
          <Button
            size="medium"
            disabled={!chatbot || !isChanged || !text || isTooLong}
            onPress={() => saveAndClose({ backgroundStory: text })}
          >
            {translations['chatbotbackgroundstoryeditscreen.savebtnlabel']}
          </Button>
        }
      />
      <FormScroll contentContainerStyle={styles.page}>
        <View style={styles.heading}>
          <ThemedText role="heading" variant="h20">
            {translations['chatbotbackgroundstoryeditscreen.edittitle']}
          </ThemedText>
          <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']}>
            {translations['chatbotbackgroundstoryeditscreen.editdesc']}
          </ThemedText>
        </View>
        <LabeledInput
          autoFocus
          multiline
          label={translations['chatbotbackgroundstoryeditscreen.backgroundstoryinputlabel']}
          isRequired
          value={text}
          onChangeText={setTyped}
          status={isTooLong ? 'danger' : 'default'}
          placeholder={translations['chatbotbackgroundstoryeditscreen.inputplaceholder']}
          containerStyle={styles.story}
          bottomComponent={<LengthCounter length={text.length} limit={LIMIT} form="spaced" />}
        />
      </FormScroll>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 20 },
  heading: { gap: 8 },
  story: { minHeight: 260 },
});
