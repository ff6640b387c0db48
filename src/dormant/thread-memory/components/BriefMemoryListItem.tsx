/*
 * Draws one note with its date and the buttons to edit and delete it. The note is read by its id
 * through a query, and both buttons ask the person before anything is sent. An edit goes through
 * `reword`, which gets one function to ask for the text and another to save it. When the save
 * succeeds, the note's key is invalidated and the row redraws with the new text.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { useReword } from '@/ui/dialogs/useReword';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import {
  useDeleteUserBriefMemoryMutation,
  useUpdateUserBriefMemoryMutation,
} from '../api/brief-memories/mutations';
import { useUserBriefMemoryById } from '../api/brief-memories/queries';
import { BriefMemoryEditModal } from './BriefMemoryEditModal';

type BriefMemoryListItemProps = { briefMemoryId: string; threadId: string };

export function BriefMemoryListItem({ briefMemoryId, threadId }: BriefMemoryListItemProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { data: note } = useUserBriefMemoryById(briefMemoryId);
  const { show } = useAsyncModal(BriefMemoryEditModal);
  const reword = useReword();
  const confirm = useConfirm();
  // Pending lasts through the new fetch after a save, so the spinner stays until the text is up to
  // date.
  const { mutateAsync: update, isPending } = useUpdateUserBriefMemoryMutation(briefMemoryId);
  const { mutateAsync: remove } = useDeleteUserBriefMemoryMutation(threadId);
  // Must stand after the hooks, since React needs the same hooks on each render. Until there is a
  // note, the row draws nothing.
  if (!note) return null;

  // Ties a kept text to this note. For the id '7' it is 'note-7', and both `reword` and the dialog
  // get this same value.
  const id = `note-${briefMemoryId}`;
  const edit = () =>
    reword<string>({
      id,
      ask: (draft) => show({ content: note.content, draft, keepAs: id }),
      save: update,
    });

  async function confirmRemoval() {
    const isMeant = await confirm({
      title: translations['app.memoryV2.alert.delete.title'],
      description: translations['app.memoryV2.alert.delete.description'],
      confirmTitle: translations['button.delete'],
      isDestructive: true,
    });
    // Without a yes, nothing is sent and the row stays as it is.
    if (isMeant) await remove(briefMemoryId);
  }

  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <ThemedText variant="Bd14">{note.content}</ThemedText>
        <ThemedText variant="Cp12" color={tokens['text-grayscale-secondary']}>
          {dayjs(note.createdAt).format('YYYY.MM.DD')}
        </ThemedText>
      </View>
      <IconButton
        name="edit-pencil"
        label={`${translations['ui.edit']}: ${note.content}`}
        variant="naked"
        size={20}
        onPress={edit}
      />
      <IconButton
        name="trash"
        label={`${translations['button.delete']}: ${note.content}`}
        variant="naked"
        size={20}
        onPress={confirmRemoval}
      />
      <CustomActivityIndicator loading={isPending} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  words: { flex: 1, gap: 4 },
});
