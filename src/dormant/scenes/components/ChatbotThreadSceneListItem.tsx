/*
 * Shows a scene of a room as a card with its title, first words and date, and offers a menu for
 * renaming and deleting. The outer component loads the scene by id and mounts the card once there
 * is one. The card gets its texts from a hook that asks for the start message first, and for
 * messages in the scene's time span if that brought no words. Deleting needs a confirmation, and
 * the mutation's pending state then blocks the menu and shows an indicator.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { useChatbotMessagesFromTo } from '@/api/messages/lists';
import type { ChatbotThreadScene } from '@/api/scenes/records';
import { useTranslations } from '@/i18n/useTranslations';
import { withoutMarks } from '@/ui/chat/withoutMarks';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { Skeleton } from '@/ui/display/Skeleton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useDeleteChatbotThreadSceneMutation } from '../api/scenes/mutations';
import { useChatbotThreadScene, useChatbotThreadSceneStartMessage } from '../api/scenes/queries';
import { useRenameScene } from '../hooks/useRenameScene';
import { withSceneNumber } from '../sceneTitle';

type ChatbotThreadSceneListItemProps = { sceneId: string; threadId: string };

/**
 * The split lets the card and its hooks rely on a scene that exists. Without it, each hook below
 * would have to cope with a missing scene, because hooks cannot stand behind an early return.
 */
export function ChatbotThreadSceneListItem({ sceneId, threadId }: ChatbotThreadSceneListItemProps) {
  const { data: scene } = useChatbotThreadScene(threadId, sceneId);
  return scene ? <SceneCard scene={scene} threadId={threadId} /> : null;
}

/** A scene. Once it is finished, a press opens it. */
function SceneCard({ scene, threadId }: { scene: ChatbotThreadScene; threadId: string }) {
  const sceneId = scene.id;
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const { title, text, isLoading } = useBeginning(scene, threadId);
  const { show: showMenu } = useAsyncModal(MenuModal);
  const confirm = useConfirm();
  const { handleUpdateScene } = useRenameScene(threadId);
  const { mutateAsync: deleteScene, isPending: isDeleting } = useDeleteChatbotThreadSceneMutation();

  // Waits for the answer to the question before it deletes, and does nothing if the person
  // declines. The deletion is awaited, so a failure rejects this function's promise and reaches
  // whoever called the menu item.
  async function remove() {
    const isMeant = await confirm({
      title: translations['scene.delete_scene'],
      description: translations['app.scene.alert.delete.description'],
      confirmTitle: translations['button.delete'],
      isDestructive: true,
    });
    if (isMeant) await deleteScene({ threadId, sceneId });
  }

  const openMenu = () =>
    void showMenu({
      menuItems: [
        {
          title: translations['app.scene.sceneList.editTitle'],
          // Passes the title as the card shows it, which may be the numbered fallback and not a
          // stored title. The entry is hidden for a scene without an initMessageId, which leaves
          // deletion as the one visible choice.
          onPress: () => handleUpdateScene({ scene, title }),
          isHidden: !scene.initMessageId,
        },
        { title: translations['scene.delete_scene'], onPress: remove, isDestructive: true },
      ],
    });

  // An ongoing scene gets no press handler at all, so this runs for the other states only. The
  // menu button sits beside the pressable area and not inside it, so it works for ongoing scenes
  // too.
  const open = () => navigation.navigate('ChatbotSceneDetail', { threadId, sceneId });
  return (
    <View style={[styles.card, { backgroundColor: tokens['base-grayscale-light'] }]}>
      <Touchable onPress={scene.status === 'ONGOING' ? undefined : open} style={styles.words}>
        {isLoading ? (
          <>
            <Skeleton width="60%" height={17} />
            <Skeleton width="100%" height={40} />
          </>
        ) : (
          <>
            <ThemedText variant="Hd14" style={styles.title}>
              {title}
            </ThemedText>
            <ThemedText variant="Bd13" color={tokens['text-grayscale-secondary']} numberOfLines={2}>
              {text}
            </ThemedText>
          </>
        )}
        <ThemedText variant="Cp12" color={tokens['text-grayscale-tertiary']} style={styles.date}>
          {dayjs(scene.createdAt).format('YYYY.MM.DD')}
        </ThemedText>
      </Touchable>
      <IconButton
        name="dots-vertical"
        label={`${translations['ui.menu']}: ${title}`}
        variant="naked"
        size={20}
        disabled={isDeleting}
        onPress={openMenu}
        style={styles.menu}
      />
      <CustomActivityIndicator loading={isDeleting} />
    </View>
  );
}

/** The title of a scene, and its first words. */
function useBeginning(scene: ChatbotThreadScene, threadId: string) {
  // The start message is the preferred source for both title and text.
  const { data: start, isLoading } = useChatbotThreadSceneStartMessage(threadId, scene.id);
  // True only when the first query has settled and brought no text. While it is still loading this
  // is false, so the second query is not given a start time too early.
  const isWordless = !isLoading && !start?.message;
  // With a start message, from stays undefined and the span has no beginning. Without one, the
  // span runs from the creation of the scene to its end, and finishedAt may be missing while the
  // scene goes on.
  const { data: messages, isLoading: isSearching } = useChatbotMessagesFromTo({
    threadId,
    from: isWordless ? scene.createdAt : undefined,
    to: scene.finishedAt,
  });
  // Takes the first environment message in the order in which the query returns them. Messages of
  // other types are passed over, even if they come earlier.
  const narration = messages?.find(({ type }) => type === 'environment');
  // The fallbacks use || and not ??, so an empty title or message also moves on to the next
  // source. For example, a start message with the title '' and the text 'Rain falls' gives the
  // numbered scene title and 'Rain falls'. Either query keeps the skeleton on screen, so the card
  // does not show an empty text between the two.
  return {
    isLoading: isLoading || isSearching,
    title: start?.title || withSceneNumber(scene.title, scene.sceneNumber),
    text: withoutMarks(start?.message || narration?.message || ''),
  };
}

/**
 * The menu button lies over the card's top right corner, outside the normal layout. It is 20 wide
 * and 12 from the edge, so it covers the space up to 32. The title ends 16 + 32 = 48 from the
 * edge, which keeps long titles from running under the button.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: 12, borderRadius: 12 },
  words: { gap: 8, padding: 16 },
  title: { paddingRight: 32 },
  date: { alignSelf: 'flex-end' },
  menu: { position: 'absolute', top: 14, right: 12 },
});
