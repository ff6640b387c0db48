/*
 * Lets the person rewrite the status message of one character and asks for confirmation before it
 * is stored. The screen reads the id from its parameters and fetches the character, and
 * StatusMessageForm then edits the text held by useChatbotText. A press on the header label runs
 * askAndSave, which checks the length, waits for the confirmation dialog and only then calls save.
 * The same length flag marks the field as wrong while the person types.
 */
import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { WithFreshChatbot } from '@/features/authoring/components/WithFreshChatbot';
import { useTranslations } from '@/i18n/useTranslations';
import { Input } from '@/ui/controls/Input';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import { Touchable } from '@/ui/controls/Touchable';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useChatbotText } from '../hooks/useChatbotText';

/**
 * The longest message that can be saved, in UTF-16 units as String.length counts them. The counter
 * below the field shows the same number.
 */
const STATUS_MESSAGE_MAX_LENGTH = 72;

/** Edits the text on a character's contact card. All friends of the character can read it. */
export function EditChatbotStatusMessageScreen() {
  // The title is passed to WithFreshChatbot as well as to the form's own header, since the form is
  // not rendered until there is a character to give it.
  const { chatbotId } = useScreenParams('EditChatbotStatusMessage');
  const { translations } = useTranslations();
  return (
    <WithFreshChatbot chatbotId={chatbotId} title={translations['app.statusMessage']}>
      {(chatbot) => <StatusMessageForm chatbot={chatbot} />}
    </WithFreshChatbot>
  );
}

/**
 * Rendered only from the child function of WithFreshChatbot, so the hook below gets a character
 * from its first render.
 */
function StatusMessageForm({ chatbot }: { chatbot: Chatbot }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const confirm = useConfirm();
  // The hook owns the text and its saving. This component keeps no copy, so the field, the counter
  // and the length check read the same value.
  const { text, write, isChanged, save, notice } = useChatbotText(chatbot, 'statusMessage');
  // A message of 72 units passes and one of 73 does not. Spaces and line breaks count too. An
  // empty message is not too long, so this check lets a person clear the text.
  const isTooLong = text.length > STATUS_MESSAGE_MAX_LENGTH;
  const isReady = isChanged && text.trim().length <= STATUS_MESSAGE_MAX_LENGTH;

  // The header label is a plain Touchable that is never disabled, so the length rule has to be
  // enforced here and not by the control.
  async function askAndSave() {
    // This comes before the question, so that nobody confirms a message that would then be turned
    // down.
    if (isTooLong) return;
    // The dialog sits between the press and the save because friends of the character can read the
    // result. The function pauses here until the person answers.
    const isSure = await confirm({
      title: translations['app.status-message.edit-modal.title'],
      description: translations['app.status-message.edit-modal.body'],
      confirmTitle: translations.confirm,
    });
    // Any answer other than a confirmation ends here without a request, and the edited text stays
    // in the field.
    if (isSure) await save();
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['app.statusMessage']}
        leftComponent={<BackButton />}
        rightComponent={
          <Touchable onPress={askAndSave}>
            <ThemedText
              variant="p14"
              color={tokens[isReady ? 'text-pink-primary' : 'text-grayscale-tertiary']}
            >
              {translations['chatbotstoryform.savebtnlabel']}
            </ThemedText>
          </Touchable>
        }
      />
      <FormScroll contentContainerStyle={styles.page}>
        {notice}
        <View style={styles.field}>
          <Input
            autoFocus
            multiline
            size="unstyled"
            status="unstyled"
            value={text}
            onChangeText={write}
            aria-label={translations['app.statusMessage']}
            isWrong={isTooLong}
            placeholder={translations['app.status-message.write-status-message']}
            containerStyle={[
              styles.line,
              {
                borderBottomWidth: 1,
                borderColor: tokens[isTooLong ? 'text-status-error' : 'text-grayscale-placeholder'],
              },
            ]}
          />
          <LengthCounter length={text.length} limit={STATUS_MESSAGE_MAX_LENGTH} />
        </View>
        <View style={styles.field}>
          <ThemedText variant="h14">
            {translations['app.auto-status-message.screen.disclaimer.title']}
          </ThemedText>
          <ThemedText variant="Bd13" color={tokens['text-grayscale-secondary']}>
            {translations['app.status-message.edit-disclaimer']}
          </ThemedText>
        </View>
      </FormScroll>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 32, padding: 20 },
  field: { gap: 8 },
  line: { paddingHorizontal: 0, paddingVertical: 12 },
});
