/*
 * Shows the characters of a group above its messages and starts the actions that belong to that
 * row. The sessions of the thread are reduced to the ids of the characters to show, and a
 * selection goes straight to generateLine, which the parent owns together with isGenerating.
 * Writing a scene and adding a character each open a dialog first and send their request
 * afterwards. The person's own session comes from the GroupRoomContext, so this has to be rendered
 * below that provider.
 */
import { isCharacterSession } from '@/api/group-chats/records';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { GeneralInputModal } from '@/ui/dialogs/GeneralInputModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useReword } from '@/ui/dialogs/useReword';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useToast } from '@/ui/toasts/useToast';

import {
  useCreateGroupChatEnvironmentMessageMutation,
  useCreateGroupChatSessionMutation,
} from '../api/mutations';
import { useGroupChatSessionsByThreadId } from '../api/queries';
import { GroupChatLimits } from '../GroupChatLimits';
import { groupChatTexts } from '../texts';
import type { Turn } from '../turns';
import { ChatbotMultipleSelectModal } from './ChatbotMultipleSelectModal';
import { GroupChatChatbotSelector } from './GroupChatChatbotSelector';
import { useGroupRoom } from './GroupRoomContext';

type GroupChatThreadHeaderProps = {
  groupChatThreadId: string;
  isDeveloperMode: boolean;
  turn: Turn;
  generateLine: (chatbotId: string) => Promise<void>;
  isGenerating: boolean;
};

/** Shown above the messages: what happens, who speaks next, and who is here. */
export function GroupChatThreadHeader({
  groupChatThreadId,
  isDeveloperMode,
  turn: { lastMessage },
  generateLine,
  isGenerating,
}: GroupChatThreadHeaderProps) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const toast = useToast();
  const reword = useReword();
  const { session } = useGroupRoom();
  const { data: sessions = [] } = useGroupChatSessionsByThreadId(groupChatThreadId);
  const { show: askForScene } = useAsyncModal(GeneralInputModal);
  const { show: pickCharacters } = useAsyncModal(ChatbotMultipleSelectModal);
  const { mutateAsync: writeScene, isPending: isWritingScene } =
    useCreateGroupChatEnvironmentMessageMutation();
  const { mutateAsync: addMember, isPending: isAdding } = useCreateGroupChatSessionMutation();

  // Undefined while the session is loading, and also if the person takes part without a character.
  const playedId = session?.chatbotId;
  // Returning an empty array from flatMap drops the entry. If the sessions have the ids a, b and
  // none, and the person plays b, only a stays.
  const chatbotIds = sessions
    .filter(isCharacterSession)
    .flatMap(({ chatbotId }) => (chatbotId && chatbotId !== playedId ? chatbotId : []));

  const addScene = () =>
    reword<string>({
      ask: (draft) =>
        askForScene({
          title: groupChatTexts.scene.title,
          placeholder: groupChatTexts.scene.hint,
          draft,
          maxLength: GroupChatLimits.scene,
        }),
      save: (message) => writeScene({ groupChatThreadId, message }),
    });

  async function addCharacter() {
    // The played character was taken out of chatbotIds above, so it is put back here. Otherwise
    // the dialog would not be told to exclude it.
    const answer = await askOrNull(
      pickCharacters({
        excludeChatbotIds: playedId ? [...chatbotIds, playedId] : chatbotIds,
        title: groupChatTexts.addCharacter.title,
      }),
    );
    // Only the first pick is added. A missing answer or an empty selection ends here, before any
    // request.
    const chatbotId = answer?.chatbotIds[0];
    if (!chatbotId) return;
    try {
      await addMember({ groupChatThreadId, session: { chatbotId, sessionType: 'chatbot' } });
    } catch (error) {
      toast.showError(error, { message: groupChatTexts.addCharacter.failed });
    }
  }

  function openRoles() {
    // The roles screen opens only once the person's own session is known. Until then, a press
    // shows an error.
    if (session) navigation.navigate('GroupChatRelationship', { groupChatId: groupChatThreadId });
    else toast.show({ message: translations['ui.load_failed'], status: 'error' });
  }

  // isGenerating covers the request that this room sends. The status PROCESSING comes from the
  // last message itself, so the buttons also stay disabled for a line that is still being written
  // after that request has ended.
  return (
    <GroupChatChatbotSelector
      chatbotIds={chatbotIds}
      lastMessage={lastMessage}
      isButtonDisabled={
        isDeveloperMode ||
        isGenerating ||
        isWritingScene ||
        isAdding ||
        lastMessage?.status === 'PROCESSING'
      }
      onSelect={generateLine}
      onPressUserIcon={addScene}
      onPressAddChatbot={addCharacter}
      onPressRelationship={openRoles}
      onPressSessionList={() =>
        navigation.navigate('GroupChatThreadSessionList', { threadId: groupChatThreadId })
      }
    />
  );
}
