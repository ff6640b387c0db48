/*
 * Asks for a new scene title and saves it to the message that `initMessageId` names. The scene
 * number is kept out of the input: the title passes through `withoutSceneNumber` before it is
 * shown and through `withSceneNumber` before it is saved. Both get the same `sceneNumber`, so the
 * two helpers have to stay each other's opposite.
 */
import { useUpdateChatbotMessageMutation } from '@/api/messages/mutations';
import type { ChatbotThreadScene } from '@/api/scenes/records';
import { useTranslations } from '@/i18n/useTranslations';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useReword } from '@/ui/dialogs/useReword';
import { BottomSheetInputModal } from '@/ui/sheets/BottomSheetInputModal';

import { withoutSceneNumber, withSceneNumber } from '../sceneTitle';

type Renaming = {
  scene: ChatbotThreadScene;
  /** The title in the first message of the scene. */
  title?: string;
  onCancel?: () => void;
};

/** Changes the title of a scene. The title is part of the first message of the scene. */
export function useRenameScene(threadId: string) {
  const { translations } = useTranslations();
  const { show: askForTitle } = useAsyncModal(BottomSheetInputModal);
  const reword = useReword();
  const { mutateAsync: updateMessage, isPending: isUpdating } = useUpdateChatbotMessageMutation();

  // `scene.title` stands in only if `title` is undefined; an empty title is used as it is.
  const handleUpdateScene = ({ scene, title = scene.title, onCancel }: Renaming) =>
    reword<{ text: string }>({
      // The draft has the shape of the dialog's answer, so its `text` is unwrapped for the input.
      ask: (draft) =>
        askForTitle({
          title: translations['app.scene.contextModal.edit.title'],
          label: translations['scene.create_scene_screen.title_input.label'],
          defaultValue: withoutSceneNumber(title, scene.sceneNumber),
          draft: draft?.text,
          isRequired: true,
          buttonTitle: translations['common.finishEditing'],
          cancelButtonTitle: translations.cancel,
          onCancel,
          showCloseButton: false,
        }),
      save: ({ text }) =>
        updateMessage({
          threadId,
          messageId: scene.initMessageId ?? '',
          title: withSceneNumber(text, scene.sceneNumber),
        }),
    });

  return { handleUpdateScene, isUpdating };
}
