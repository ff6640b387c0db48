/*
 * Lets people publish a situation, and open one to add it to a room, edit, delete or report it.
 * `open` shows the viewer, waits for its answer and runs the action that the answer names.
 * Publishing, editing and reporting go through `reword`, which takes one function that asks for
 * the input and one that saves it. Only `publish` and `open` are returned, so the other actions
 * are reached through the viewer.
 */
import type { ChatbotScript } from '@/api/chatbot-scripts/records';
import { useMiscReportCreateMutation } from '@/api/reports/mutations';
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { GeneralInputModal } from '@/ui/dialogs/GeneralInputModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { useReword } from '@/ui/dialogs/useReword';
import { useToast } from '@/ui/toasts/useToast';

import {
  useApplyChatbotScriptMutation,
  useCreateChatbotScriptMutation,
  useDeleteChatbotScriptMutation,
  useUpdateChatbotScriptMutation,
} from '../api/chatbot-scripts/mutations';
import { ChatbotScriptViewerModal } from '../components/ChatbotScriptViewerModal';
import {
  ChatbotThreadSituationCreateModal,
  type WrittenSituation,
} from '../components/ChatbotThreadSituationCreateModal';
import { libraryTexts } from '../texts';

type Library = { chatbotId: string; threadId: string };

/** The actions for published situations. */
export function useLibraryActions({ chatbotId, threadId }: Library) {
  const { translations, appLanguage: languageCode } = useTranslations();
  const userId = useAuthUserId();
  const toast = useToast();
  const confirm = useConfirm();
  const reword = useReword();
  const { show: view } = useAsyncModal(ChatbotScriptViewerModal);
  const { show: write } = useAsyncModal(ChatbotThreadSituationCreateModal);
  const { show: askReason } = useAsyncModal(GeneralInputModal);
  const { mutateAsync: create } = useCreateChatbotScriptMutation();
  const { mutateAsync: update } = useUpdateChatbotScriptMutation();
  const { mutateAsync: deleteScript } = useDeleteChatbotScriptMutation();
  const { mutateAsync: apply } = useApplyChatbotScriptMutation();
  const { mutateAsync: sendReport } = useMiscReportCreateMutation();
  // Shared by the dialogs for publishing and editing, which differ in title and button.
  const description = translations['app.ChatbotThreadSituationCreateModal.description'];

  const publish = () =>
    reword({
      // `draft` has the same shape as the answer of the dialog. It is optional, so the dialog also
      // has to open without one.
      ask: (draft?: WrittenSituation) =>
        write({
          type: 'edit',
          title: translations['app.ChatbotThreadSituationCreateModal.title.create2'],
          description,
          buttonTitle: 'app.ChatbotThreadSituationCreateModal.buttonTitle.create2',
          draft,
        }),
      // The dialog calls the text `situationDescription`, but the mutation expects `content`.
      save: ({ situationDescription: content, summary, hashtagNames }) =>
        create({ chatbotId, userId, content, summary, hashtagNames, languageCode }),
    });

  async function add({ id: scriptId }: ChatbotScript) {
    // Awaited before the toast, so a failed request rejects and nobody is told that the situation
    // was applied.
    await apply({ chatbotId, scriptId, threadId });
    toast.show({ message: libraryTexts.viewer.applied });
  }

  const edit = (script: ChatbotScript) =>
    reword({
      // The `initial…` values come from the published script and `draft` from the input, so both
      // are passed separately.
      ask: (draft?: WrittenSituation) =>
        write({
          type: 'edit',
          title: translations['app.ChatbotThreadSituationCreateModal.title.edit'],
          description,
          buttonTitle: 'app.ChatbotThreadSituationCreateModal.buttonTitle.edit',
          initialSituationDescription: script.content,
          initialSummary: script.summary,
          draft,
        }),
      // Unlike `create`, this names the script by its id and sends neither user nor language.
      save: ({ situationDescription: content, summary, hashtagNames }) =>
        update({ chatbotId, scriptId: script.id, content, summary, hashtagNames }),
    });

  async function remove({ id: scriptId }: ChatbotScript) {
    const isMeant = await confirm({
      title: libraryTexts.deletion.title,
      description: libraryTexts.deletion.description,
      cancelTitle: libraryTexts.deletion.cancel,
      confirmTitle: libraryTexts.deletion.confirm,
      isDestructive: true,
    });
    // Any falsy answer from the dialog leaves the script as it is.
    if (isMeant) await deleteScript({ chatbotId, scriptId });
  }

  const report = ({ id: scriptId, summary, content }: ChatbotScript) =>
    reword({
      ask: (draft?: string) =>
        askReason({
          title: libraryTexts.report.title,
          description: libraryTexts.report.description,
          placeholder: libraryTexts.report.placeholder,
          draft,
          showHideButton: true,
        }),
      // The report carries the summary and content as they were in the script that was opened,
      // next to its id. The list of hashtags is always sent empty.
      save: (reason) =>
        sendReport({
          chatbotId,
          reporterId: userId,
          scriptId,
          reason,
          summary,
          content,
          hashtagNames: [],
          languageCode,
        }),
      success: libraryTexts.report.done,
    });

  // The keys must match the `mode` values that the viewer answers with, since `open` looks the
  // action up by them. `remove` has another name because `delete` is a reserved word in
  // JavaScript.
  const actions = { add, edit, delete: remove, report };

  async function open(script: ChatbotScript) {
    // Without an answer, nothing happens. Otherwise `open` settles only when the chosen action
    // has, and passes on its failure.
    const answer = await askOrNull(view({ chatbotId, scriptId: script.id }));
    if (answer) await actions[answer.mode](script);
  }

  return { publish, open };
}
