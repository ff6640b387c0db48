/*
 * Opens a card for editing one short text and gives the submitted text to whoever awaits the
 * dialog. It saves nothing itself.
 */
import { useTranslations } from '@/i18n/useTranslations';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { EditTextCard, type EditTextOptions } from '@/ui/dialogs/EditTextCard';

type BriefMemoryEditModalParams = {
  /**
   * The text as last saved, which is the default value of the field.
   */
  content: string;
} & Pick<EditTextOptions, 'draft' | 'keepAs'>;

function BriefMemoryEditModalBody({
  content,
  draft,
  keepAs,
  resolveAndHide,
  hide,
}: BriefMemoryEditModalParams & AsyncModalProps<string>) {
  const { translations } = useTranslations();
  // Zero as the minimum and `mayStayTheSame` let the person submit an emptied or an unchanged
  // note.
  return (
    <EditTextCard
      title={translations['app.briefMemory.edit.title']}
      defaultValue={content}
      draft={draft}
      keepAs={keepAs}
      limit={50}
      minLength={0}
      mayStayTheSame
      submitKey="app.ChatbotGeneratedScriptEditModal.save"
      onSubmit={resolveAndHide}
      onClose={hide}
    />
  );
}

/** Lets the person edit what a character has noted. */
export const BriefMemoryEditModal = createAsyncModal<BriefMemoryEditModalParams, string>(
  'BriefMemoryEditModal',
  BriefMemoryEditModalBody,
);
