/*
 * Lists the scenes of one room in that room's appearance, and offers a button that starts a new
 * one. The result of the scenes hook is spread into the list screen, so its fields have to carry
 * the names of that component's props.
 */
import type { ChatbotThreadScene } from '@/api/scenes/records';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import { RoomAppearance } from '@/ui/theme/RoomAppearance';

import { useChatbotThreadScenes, useHasOngoingScene } from '../api/scenes/queries';
import { ChatbotThreadSceneListItem } from '../components/ChatbotThreadSceneListItem';
import { useSceneActions } from '../hooks/useSceneActions';

/** The scenes of a room. */
export function ChatbotThreadSceneListScreen() {
  const { threadId } = useScreenParams('ChatbotThreadSceneList');
  return (
    <RoomAppearance threadId={threadId}>
      <Scenes threadId={threadId} />
    </RoomAppearance>
  );
}

function Scenes({ threadId }: { threadId: string }) {
  const { translations } = useTranslations();
  const scenes = useChatbotThreadScenes(threadId);
  const hasOngoingScene = useHasOngoingScene(threadId);
  const { handleStartScene } = useSceneActions(threadId);
  // Only the ids are handed on, not the record.
  const renderScene = ({ id }: ChatbotThreadScene) => (
    <ChatbotThreadSceneListItem sceneId={id} threadId={threadId} />
  );
  // The button is left out while the room has an ongoing scene. The spread stands first, so a prop
  // written after it wins over a field of the same name.
  return (
    <ListScreen
      {...scenes}
      title={translations['scene.scene_list_screen.title']}
      action={
        !hasOngoingScene && (
          <IconButton
            name="plus"
            label={translations['app.scene.startScene.title']}
            variant="naked"
            size={24}
            onPress={handleStartScene}
          />
        )
      }
      renderItem={renderScene}
      itemHeight={124}
      empty={translations['scene.empty_scene_list']}
    />
  );
}
