/*
 * A form with a single text field that writes the situation of a room straight to the thread. The
 * form state feeds the question that guards leaving with unsaved text. Saving goes through the
 * covered save, then a toast, then leaving, in that order. Both dialog hooks are linked through
 * mayBeSaved, which the save hook provides and the leave question takes.
 */
import { useForm, useFormState } from 'react-hook-form';

import { useUpdateChatbotThreadMutation } from '@/api/threads/mutations';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { useCoveredSave } from '@/ui/dialogs/useCoveredSave';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';
import { FormField } from '@/ui/forms/FormField';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

/** A situation that the person writes. It replaces the earlier situation of the room. */
export function ManualScriptEditorBrowser({ threadId }: { threadId: string }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const toast = useToast();
  // The promise form of the mutation is needed, because save has to know when the update has
  // finished.
  const { mutateAsync: updateThread } = useUpdateChatbotThreadMutation();
  const { control, handleSubmit } = useForm({ defaultValues: { situationDescription: '' } });
  // Reading isDirty subscribes this component to it, so the leave question follows the field as it
  // changes. Typing and then clearing the text brings it back to the empty default, and the form
  // counts as untouched again.
  const { isDirty } = useFormState({ control });
  const { saveCovered, mayBeSaved } = useCoveredSave();
  const leave = useLeaveQuestion(isDirty, { mayBeSaved });

  // Runs only after the field's rules have passed. If the awaited save rejects, neither the toast
  // nor leave is reached, so the person keeps the form and the text in it. The form's field has
  // the same name as the thread's field, so data goes into the update unchanged; renaming the
  // field would change what is sent.
  const save = handleSubmit(async (data) => {
    await saveCovered(() => updateThread({ chatbotThreadId: threadId, data }));
    toast.show({ message: translations['chatbotthreadscreen.situationdescsavedtxt'] });
    leave();
  });

  return (
    <>
      <FormField
        control={control}
        name="situationDescription"
        label={translations['app.ChatbotScriptCreateScreen.manualScriptEditorBrowser.inputTitle']}
        placeholder={translations['app.chatbotScriptCreateScreen.self.placeholder']}
        limit={500}
        limitMessage={translations['situationScript.edit.input.length_error']}
        counter="brackets"
        rules={{
          // Trims just for the check. Three spaces are refused, while ' Rain' passes and is sent
          // with its leading space.
          validate: (text) =>
            text.trim() !== '' || translations['situationScript.edit.input.empty_text'],
        }}
        multiline
        containerStyle={{ minHeight: 256 }}
      />
      <ThemedText
        variant="p12"
        color={tokens['text-grayscale-tertiary']}
        style={{ textAlign: 'center' }}
      >
        {translations['app.ChatbotScriptCreateScreen.ManualScriptEditorBrowser.warningDescription']}
      </ThemedText>
      <Button onPress={() => save()}>
        {translations['app.ChatbotScriptCreateScreen.ManualScriptEditorBrowser.submit']}
      </Button>
    </>
  );
}
