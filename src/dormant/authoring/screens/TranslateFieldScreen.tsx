/*
 * Shows one input per language for a single text of a character and saves them all together. The
 * rows live in a react-hook-form field array that starts with the handwritten translations. Adding
 * a language asks for one that has no row yet and appends it, and deleting only takes the row out
 * of the form. Nothing reaches the service until save turns the rows into one record.
 */
import { StyleSheet } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useUpdateFieldTranslatedInstructionInfosMutation } from '@/api/chatbots/mutations';
import { WithFreshChatbot } from '@/features/authoring/components/WithFreshChatbot';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { FormScreen } from '@/ui/forms/FormScreen';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { LanguageInput } from '../components/LanguageInput';
import { LanguageSelectModal } from '../components/LanguageSelectModal';
import { useTranslateFieldForm } from '../hooks/useTranslateFieldForm';
import { languagesLeft, type TranslatedText, translatedText } from '../translatedTexts';

/** Lets the person translate one text of a character. */
export function TranslateFieldScreen() {
  const { chatbotId, title } = useScreenParams('TranslateField');
  return (
    <WithFreshChatbot chatbotId={chatbotId} title={title}>
      {(chatbot) => <Translations chatbot={chatbot} />}
    </WithFreshChatbot>
  );
}

/**
 * The form hook needs a character to build its default values, so this part is rendered only
 * inside WithFreshChatbot.
 */
function Translations({ chatbot }: { chatbot: Chatbot }) {
  const { fieldName, title } = useScreenParams('TranslateField');
  const { translations } = useTranslations();
  const { show: chooseLanguage } = useAsyncModal(LanguageSelectModal);
  const { form, fields, append, remove } = useTranslateFieldForm(chatbot, fieldName);
  const { mutateAsync: update } = useUpdateFieldTranslatedInstructionInfosMutation();

  async function addLanguage() {
    // The current rows are passed, not the stored translations, so a language that was added but
    // not saved is no longer offered and a deleted one is offered again.
    const code = await askOrNull(chooseLanguage({ languages: languagesLeft(chatbot, fields) }));
    // The new row starts with any text that the character already has in that language, or else
    // empty. Without shouldFocus: false, react-hook-form would try to focus the new input.
    if (code) append(translatedText(chatbot, fieldName, code), { shouldFocus: false });
  }

  // Rows for 'en' with 'Emma' and 'th' with '' become { en: 'Emma', th: '' }. A deleted row is
  // simply absent from the record. A language that occurred twice would keep only its last text,
  // which languagesLeft prevents.
  const save = ({ texts }: { texts: TranslatedText[] }) =>
    update({
      chatbotId: chatbot.id,
      fieldName,
      translatedInstructionInfos: Object.fromEntries(
        texts.map(({ languageCode, text }) => [languageCode, text]),
      ),
    });

  // The key is the id that useFieldArray generates. With the index as key, deleting a middle row
  // would make the later inputs take over each other's state.
  return (
    <FormScreen
      title={title}
      form={form}
      onSave={save}
      saveTitle={translations['app.TranslateFieldScreen.button.Submit']}
      savesBelow
    >
      {fields.map(({ id, languageCode }, index) => (
        <LanguageInput
          key={id}
          control={form.control}
          index={index}
          languageCode={languageCode}
          onDelete={() => remove(index)}
        />
      ))}
      <Button
        type="bg"
        color="gray"
        size="M"
        startIconName="plus"
        onPress={addLanguage}
        style={styles.add}
      >
        {translations['app.TranslateFieldScreen.button.addLang']}
      </Button>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ add: { paddingVertical: 14, borderRadius: 12 } });
