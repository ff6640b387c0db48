/*
 * Loads a character by the id in the screen parameters and lets the person rewrite its background
 * story in one long field. The outer component only fetches, and StoryForm is rendered with the
 * character that results. The text, its change flag and the save action come from useChatbotText,
 * while this code adds the length rule that steers both the button and the look of the field.
 */
import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { WithFreshChatbot } from '@/features/authoring/components/WithFreshChatbot';
import { CHATBOT_FORM_MAX_LENGTH } from '@/features/authoring/form/chatbotFormRules';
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

import { useChatbotText } from '../hooks/useChatbotText';

/**
 * The shared form rules supply the limit, so the check, the counter and the button all work with
 * the same number.
 */
const LIMIT = CHATBOT_FORM_MAX_LENGTH.backgroundStory;

/** Edits the story with which a character introduces itself. */
export function ChatbotBackgroundStoryEditScreen() {
  const { chatbotId } = useScreenParams('ChatbotBackgroundStoryEdit');
  return (
    <WithFreshChatbot chatbotId={chatbotId}>
      {(chatbot) => <StoryForm chatbot={chatbot} />}
    </WithFreshChatbot>
  );
}

/**
 * This is separate from the screen because its hooks need a character. WithFreshChatbot hands one
 * to its child function, so useChatbotText can take its starting point from it.
 */
function StoryForm({ chatbot }: { chatbot: Chatbot }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // The field name picks which text of the character is edited. The hook's notice is placed above
  // the heading, inside the scrolling part.
  const { text, write, isChanged, save, notice } = useChatbotText(chatbot, 'backgroundStory');
  // A text of exactly LIMIT passes, and one more is too long. The length counts UTF-16 units, so
  // many emoji count as two or more.
  const isTooLong = text.length > LIMIT;

  // Saving needs a changed, non-empty text within the limit. Typing past the limit is not cut off:
  // the field turns to its danger status and the button is disabled until the text is shortened.
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={<BackButton />}
        rightComponent={
          <Button size="medium" disabled={!isChanged || !text || isTooLong} onPress={save}>
            {translations['chatbotbackgroundstoryeditscreen.savebtnlabel']}
          </Button>
        }
      />
      <FormScroll contentContainerStyle={styles.page}>
        {notice}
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
          onChangeText={write}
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
