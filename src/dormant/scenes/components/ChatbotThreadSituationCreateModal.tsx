/*
 * Asks for the text of a situation, plus a summary or a sharing switch depending on the type. The
 * input is split between two owners: the text card holds the situation and checks its length,
 * while a small form holds the summary and the switch. They meet in submit, which the card calls
 * with its text and which then runs the form's own checks. The modal resolves with the joined
 * result and leaves saving to its opener.
 */
import { useController, useForm } from 'react-hook-form';

import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { EditTextCard } from '@/ui/dialogs/EditTextCard';
import { FormField } from '@/ui/forms/FormField';

/**
 * The result has the same shape for both types. The part that was not asked for keeps its starting
 * value, and hashtagNames is an empty list whenever the answer comes from this modal.
 */
export type WrittenSituation = {
  situationDescription: string;
  summary: string;
  isShare: boolean;
  hashtagNames: string[];
};

type ChatbotThreadSituationCreateModalParams = {
  /** "edit" asks for a summary. "create" asks whether others may use the situation. */
  type: 'create' | 'edit';
  title: string;
  description: string;
  buttonTitle: TextKey;
  /**
   * The starting text of the card. A draft is passed separately, so the card can tell an unsaved
   * text from the one it began with.
   */
  initialSituationDescription?: string;
  initialSummary?: string;
  /** An earlier text that could not be saved. */
  draft?: WrittenSituation;
};

function ChatbotThreadSituationCreateModalBody({
  type,
  title,
  description,
  buttonTitle,
  initialSituationDescription,
  initialSummary = '',
  draft,
  resolveAndHide,
  hide,
}: ChatbotThreadSituationCreateModalParams & AsyncModalProps<WrittenSituation>) {
  const { translations } = useTranslations();
  // A draft wins over the initial values, and ?? keeps an emptied summary empty instead of
  // bringing the initial one back. Because the draft becomes the form's default, isDirty is false
  // right after reopening. That is why the card is told about other changes whenever a draft
  // exists, even if nothing has been touched yet.
  const {
    control,
    handleSubmit,
    formState: { isDirty },
  } = useForm({
    defaultValues: {
      summary: draft?.summary ?? initialSummary,
      isShare: draft?.isShare ?? false,
    },
  });
  const { field: isShare } = useController({ control, name: 'isShare' });

  // handleSubmit returns a function, so the trailing call is what starts the validation. If the
  // summary breaks a rule, the callback does not run and the modal stays open with the message at
  // the field. For "create" the summary field is not mounted, so its rule does not apply.
  const submit = (situationDescription: string) =>
    handleSubmit((fields) => {
      // The form keeps the text as typed, so the spaces go here: '  Rain ' is handed over as
      // 'Rain'.
      const summary = fields.summary.trim();
      resolveAndHide({ ...fields, summary, situationDescription, hashtagNames: [] });
    })();

  return (
    <EditTextCard
      title={title}
      description={description}
      label={`${translations['app.ChatbotThreadSituationCreateModal.script.title']} *`}
      defaultValue={initialSituationDescription}
      draft={draft?.situationDescription}
      placeholder={translations['app.ChatbotThreadSituationCreateModal.situation.placeholder']}
      limit={500}
      hasFirmLimit
      isTrimmed
      mayStayTheSame
      complaints={{
        empty: translations['situationScript.edit.input.empty_text'],
        tooLong: translations['situationScript.edit.input.length_error'],
      }}
      hasOtherChanges={isDirty || draft !== undefined}
      submitKey={buttonTitle}
      onSubmit={submit}
      onClose={hide}
    >
      {type === 'edit' ? (
        <FormField
          control={control}
          name="summary"
          label={translations['app.ChatbotThreadSituationCreateModal.summary.title']}
          isRequired
          placeholder={translations['app.ChatbotThreadSituationCreateModal.summary.placeholder']}
          limit={60}
          limitMessage={translations['app.ChatbotThreadSituationCreateModal.summary.error.tooLong']}
          counter="brackets"
          rules={{
            // Returns true for a usable summary and the message otherwise, as react-hook-form
            // expects. Trimming first means that a summary of spaces alone is refused.
            validate: (summary) =>
              summary.trim() !== '' ||
              translations['app.ChatbotThreadSituationCreateModal.summary.error.tooShort'],
          }}
          multiline
        />
      ) : (
        <SwitchRow
          title={translations['app.ChatbotThreadSituationCreateModal.shareToggle.title']}
          text={translations['app.ChatbotThreadSituationCreateModal.shareToggle.description']}
          value={isShare.value}
          onChange={isShare.onChange}
        />
      )}
    </EditTextCard>
  );
}

/** Asks for a situation, and for the summary that others read first. */
export const ChatbotThreadSituationCreateModal = createAsyncModal<
  ChatbotThreadSituationCreateModalParams,
  WrittenSituation
>('ChatbotThreadSituationCreateModal', ChatbotThreadSituationCreateModalBody);
