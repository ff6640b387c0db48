/*
 * Shows the form for a chatbot event, with three required texts and, for public events, a switch
 * for hiding it. One `react-hook-form` instance holds the values: the fields and the switch write
 * to it through `control`, and `FormScreen` receives it together with the save handler. The form
 * makes no request itself; the caller's handler does the saving.
 */
import { useController, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import {
  CHATBOT_EVENT_DESCRIPTION_MAX_LENGTH,
  MAX_LENGTH_TIMELINE,
  MAX_LENGTH_TITLE,
} from '@/api/chatbot-events/ChatbotEvent';
import type { ChatbotScope } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { FormField } from '@/ui/forms/FormField';
import { FormScreen } from '@/ui/forms/FormScreen';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';

export type ChatbotEventValues = {
  timeline: string;
  title: string;
  description: string;
  isHidden: boolean;
};

type ChatbotEventFormProps = {
  /** May change while the form is open. Fields that the person has changed stay as they are. */
  defaultValues: ChatbotEventValues;
  /**
   * Has to do the creating or the updating itself, because the form calls the same handler in both
   * modes.
   */
  handleUploadChatbotEvent: (values: ChatbotEventValues) => Promise<unknown>;
  /**
   * Only `PUBLIC` shows the switch. In any other scope `isHidden` keeps the value it got from
   * `defaultValues`.
   */
  scope: ChatbotScope;
  /**
   * Selects the title of the screen and nothing else.
   */
  mode: 'create' | 'update';
};

export function ChatbotEventForm({
  defaultValues,
  handleUploadChatbotEvent,
  scope,
  mode,
}: ChatbotEventFormProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // `values` brings later defaults into the open form, and `keepDirtyValues` protects what has
  // been typed. If the form opens empty, the person types the title 'Snow', and then an event with
  // the title 'Rain' and a description arrives, the title stays 'Snow' and the untouched
  // description is filled in. The `onChange` mode validates on each change, so the validity is
  // current before anyone tries to save.
  const form = useForm({
    mode: 'onChange',
    defaultValues,
    values: defaultValues,
    resetOptions: { keepDirtyValues: true },
  });
  const { control } = form;
  // Called in every scope, although the switch is not always shown, because React needs the same
  // hooks on each render. The switch is bound by hand here, while the texts pass `control` to
  // `FormField`.
  const { field: isHidden } = useController({ control, name: 'isHidden' });
  const isNew = mode === 'create';

  return (
    <FormScreen
      title={
        translations[
          isNew ? 'app.chatboteventform.create.title' : 'app.chatboteventform.edit.title'
        ]
      }
      form={form}
      onSave={handleUploadChatbotEvent}
      savesOnlyValid
      saveTitle={translations['chatbotstoryform.savebtnlabel']}
      footer={
        scope === 'PUBLIC' && (
          <View style={[styles.footer, { borderColor: tokens['base-grayscale-light'] }]}>
            <SwitchRow
              title={translations['chatbotstoryform.isHidden.title']}
              text={translations['chatbotstoryform.isHidden.description']}
              value={isHidden.value}
              onChange={isHidden.onChange}
            />
          </View>
        )
      }
    >
      <FormField
        control={control}
        name="timeline"
        label={translations['chatbotstoryform.timelineinputtitle']}
        labelLeftComponent={<SvgIcon name="time" size={16} />}
        placeholder={translations['app.chatboteventform.timeline.placeholder']}
        limit={MAX_LENGTH_TIMELINE}
        rules={{ required: true }}
      />
      <FormField
        control={control}
        name="title"
        label={translations['chatbotstoryform.formtitleinputlabel']}
        placeholder={translations['chatbotSetting.additionalInfo.title.placeholder']}
        limit={MAX_LENGTH_TITLE}
        rules={{ required: true }}
      />
      <FormField
        control={control}
        name="description"
        label={translations['chatbotstoryform.descinputtitle']}
        placeholder={translations['chatbotSetting.additionalInfo.content.placeholder']}
        limit={CHATBOT_EVENT_DESCRIPTION_MAX_LENGTH}
        rules={{ required: true }}
        multiline
        containerStyle={{ minHeight: 240 }}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  footer: { paddingVertical: 8, paddingHorizontal: 20, borderTopWidth: 1 },
});
