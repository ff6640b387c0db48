/*
 * Shows one script in full and resolves with the action that the person picked. It changes no data
 * itself: whoever opened the modal reads the mode from the answer and carries it out. The script
 * comes from a query by its ids, and the signed-in user's id decides which actions are offered,
 * with edit and delete for the writer and report for others. Closing by the header, the backdrop
 * or a close request goes through hide and so carries no mode.
 */
import { StyleSheet, View } from 'react-native';

import { useAuthUserId } from '@/api/session/authState';
import { UserName } from '@/dormant/shared/components/UserName';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { IconButton } from '@/ui/controls/IconButton';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalHeader } from '@/ui/dialogs/ModalHeader';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import type { IconName } from '@/ui/icons/iconPaths';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useChatbotScript } from '../api/chatbot-scripts/queries';
import { libraryTexts } from '../texts';

/**
 * The answer names just the action. The opener already holds the chatbot id and script id that it
 * passed in, so they are not repeated here.
 */
type Answer = { mode: 'add' | 'edit' | 'delete' | 'report' };

function ChatbotScriptViewerModalBody({
  chatbotId,
  scriptId,
  resolveAndHide,
  hide,
}: { chatbotId: string; scriptId: string } & AsyncModalProps<Answer>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const userId = useAuthUserId();
  // The body renders without waiting for this query, which is why the reads of the script below
  // are optional.
  const { data: script } = useChatbotScript({ chatbotId, scriptId });
  // Compares the writer of the script with the signed-in user. The modal uses this to choose which
  // buttons to draw, so a change here moves edit, delete and report together.
  const isOwn = script?.userId === userId;
  const grey = tokens['text-grayscale-secondary'];

  // Builds one of the small icon buttons. A press resolves the modal with the given mode and
  // closes it in one step, so a second action needs the modal to be opened again. The void drops
  // the promise on purpose, because the press handler has nothing to do after closing.
  const action = (mode: Answer['mode'], name: IconName, label: string) => (
    <IconButton
      name={name}
      label={label}
      variant="naked"
      size={28}
      iconSize={16}
      onPress={() => void resolveAndHide({ mode })}
    />
  );

  return (
    <ModalCard
      width="88%"
      onRequestClose={hide}
      onBackdropPress={hide}
      style={styles.card}
      footer={
        <Button onPress={() => void resolveAndHide({ mode: 'add' })}>
          {libraryTexts.viewer.apply}
        </Button>
      }
    >
      <ModalHeader
        onClose={hide}
        title={
          <View style={styles.line}>
            <ModalTitle variant="Hd18" style={styles.words}>
              {libraryTexts.viewer.title}
            </ModalTitle>
            {!isOwn && action('report', 'siren', libraryTexts.report.title)}
          </View>
        }
      />
      {script?.summary ? (
        <ThemedText variant="h14" style={styles.summary}>
          “{script.summary}”
        </ThemedText>
      ) : null}
      <View style={styles.line}>
        <ThemedText variant="h12">{libraryTexts.viewer.content}</ThemedText>
        <View style={[styles.line, styles.author]}>
          <ThemedText variant="p12" color={grey}>
            {libraryTexts.by}
          </ThemedText>
          <UserName userId={script?.userId} variant="p12" color={grey} style={styles.words} />
        </View>
        {isOwn && action('edit', 'pencil', translations['ui.edit'])}
        {isOwn && action('delete', 'trash', translations['button.delete'])}
      </View>
      <ThemedText
        variant="Bd12"
        color={grey}
        style={[styles.content, { backgroundColor: tokens['base-primary-vague'] }]}
      >
        {script?.content}
      </ThemedText>
    </ModalCard>
  );
}

/** Shows a published situation, and asks what to do with it. */
export const ChatbotScriptViewerModal = createAsyncModal<
  { chatbotId: string; scriptId: string },
  Answer
>('ChatbotScriptViewerModal', ChatbotScriptViewerModalBody);

/**
 * The shared line style is used for the title row, the content row and the author group. The
 * author group takes the free width and aligns to the right, which pushes edit and delete to the
 * edge. The words style lets a long title or name shrink, so the icons beside it keep their room.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
  summary: { textAlign: 'center' },
  author: { flex: 1, justifyContent: 'flex-end', gap: 0 },
  content: { padding: 20, borderRadius: 10 },
});
