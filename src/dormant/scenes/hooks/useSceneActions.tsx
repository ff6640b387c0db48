/*
 * Starts, ends and renames the scenes of a room. Starting asks for a title, creates the scene,
 * switches the room to the story mode and then opens the next screen. Ending asks for confirmation
 * first, and renaming comes from `useRenameScene`, whose members are returned along with the rest.
 */
import { useChatModeById } from '@/api/chat-modes/queries';
import { useUpdateChatbotThreadMutation } from '@/api/threads/mutations';
import { useChatbotThread } from '@/api/threads/queries';
import { inBrackets } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { useReword } from '@/ui/dialogs/useReword';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { BottomSheetInputModal } from '@/ui/sheets/BottomSheetInputModal';

import { useFinishSceneMutation, useStartSceneMutation } from '../api/scenes/mutations';
import { SceneMerit } from '../components/SceneMerit';
import { useRenameScene } from './useRenameScene';

/**
 * Used both to look up the mode and to tell whether the room already has it, so the two can't
 * drift apart.
 */
const STORY_MODE = 'SAGA';

/** The actions for the scenes of a room: start, end and rename. */
export function useSceneActions(threadId: string) {
  const { appLanguage, translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { show: askForTitle } = useAsyncModal(BottomSheetInputModal);
  const confirm = useConfirm();
  const reword = useReword();
  const enterStoryMode = useEnterStoryMode(threadId);
  const { mutateAsync: startScene, isPending: isStarting } = useStartSceneMutation();
  const { mutateAsync: finishScene, isPending: isFinishing } = useFinishSceneMutation();
  const renaming = useRenameScene(threadId);

  const handleStartScene = () =>
    reword<{ text: string }>({
      ask: (draft) =>
        askForTitle({
          title: translations['app.scene.startScene.title'],
          description: <SceneMerit />,
          label: translations['app.scene.startScene.input.label'],
          placeholder: translations['app.scene.startScene.input.placeholder'],
          buttonTitle: translations['app.scene.startScene.buttonTitle'],
          draft: draft?.text,
        }),
      async save({ text }) {
        // Has to succeed first. If it rejects, the room keeps its mode and the person stays on
        // this screen. An empty title is replaced by the translated "no title" text in brackets.
        await startScene({
          threadId,
          title: text || inBrackets(appLanguage, translations.no_title),
        });
        // Not awaited, so the next screen opens without waiting for the mode, and a failed switch
        // can't hold it back.
        enterStoryMode();
        navigation.navigate('ChatbotThreadCreateSceneModal', { threadId, from: 'scene' });
      },
    });

  async function handleFinishScene(sceneId: string) {
    const isMeant = await confirm({
      title: translations['scene.finish_scene.title'],
      confirmTitle: translations.finish,
    });
    // Ends the scene only after a clear yes.
    if (isMeant) await finishScene({ sceneId, threadId });
  }

  return { ...renaming, handleStartScene, handleFinishScene, isStarting, isFinishing };
}

/**
 * Scenes use the story mode, which has its own price. If the mode can't be set, the person reads
 * this, and the scene goes on in the current mode.
 */
function useEnterStoryMode(threadId: string) {
  const { data: thread } = useChatbotThread(threadId);
  const { data: mode } = useChatModeById({ id: STORY_MODE });
  const { mutate: updateThread } = useUpdateChatbotThreadMutation();
  return function enterStoryMode() {
    // Saves a request when the mode is already set. While the thread is still loading, its mode is
    // unknown and the update is sent anyway.
    if (thread?.threadSettings?.modeId === STORY_MODE) return;
    // `||` also skips an empty id: with '' and 'b' as the two defaults, the result is 'b', where
    // `??` would keep ''.
    const typeId = mode?.defaultChatModeTypeId || mode?.defaultTypeId || '';
    const threadSettings = { modeId: STORY_MODE, typeId };
    updateThread({ chatbotThreadId: threadId, data: { threadSettings } });
  };
}
