/*
 * Lists events as checkboxes in a bottom sheet and resolves with the ids that are switched off.
 * The choice lives in local state while the sheet is open, and leaves it through the button in the
 * header. Each press on a card flips one id, and both the mark and the accessibility state are
 * derived from that same list. Nothing is saved here, so the opener has to store the answer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { PickedMark } from '@/ui/controls/PickedMark';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import { createAsyncBottomSheetModal } from '@/ui/sheets/createAsyncBottomSheetModal';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ChatbotEventListItem } from './ChatbotEventListItem';

type ChatbotThreadEventModalParams = {
  events: readonly ChatbotEvent[];
  /**
   * The ids that start unchecked. An event whose id is not in this list starts checked.
   */
  defaultIgnoredEventIds: readonly string[];
};

type Answer = {
  /** Also contains the ids in `defaultIgnoredEventIds` that belong to none of the events. */
  ignoredEventIds: string[];
};

/**
 * The body does not take hide from the modal props: its own button resolves with an answer, and
 * closing the sheet in another way is left to the sheet.
 */
function ChatbotThreadEventModalBody({
  events,
  defaultIgnoredEventIds,
  resolveAndHide,
}: ChatbotThreadEventModalParams & AsyncModalProps<Answer>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // The copy turns the readonly parameter into the mutable array type that the answer needs. React
  // uses it for the first render only, so a later change of the parameter does not reset what the
  // person has chosen.
  const [ignoredEventIds, setIgnoredEventIds] = useState([...defaultIgnoredEventIds]);

  // Works on the latest list through the updater form, so two quick presses do not overwrite each
  // other. With ['a', 'b'], a press on 'a' gives ['b'], and another press gives ['b', 'a'], so the
  // order of the ids carries no meaning. An id without a card cannot be pressed and therefore
  // stays in the list until the answer. A new array is built each time, since React compares state
  // by identity.
  const toggle = (id: string) =>
    setIgnoredEventIds((ids) =>
      ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id],
    );

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <ModalTitle variant="Hd18" style={styles.title}>
          {translations['app.ChatbotEventDetailScreen.chatRoomEventModal.title']}
        </ModalTitle>
        <Button
          type="text"
          color="primary"
          size="M"
          onPress={() => void resolveAndHide({ ignoredEventIds })}
        >
          {translations.complete}
        </Button>
      </View>
      <ThemedText variant="Bd12" color={tokens['text-grayscale-tertiary']}>
        {translations['app.ChatbotEventDetailScreen.chatRoomEventModal.desc']}
      </ThemedText>
      {events.map((event) => {
        // Checked is the opposite of stored. Keeping the ignored ids means that an event added
        // later counts as applied without any change to the list.
        const isApplied = !ignoredEventIds.includes(event.id);
        return (
          <ChatbotEventListItem
            key={event.id}
            item={event}
            role="checkbox"
            aria-checked={isApplied}
            handlePressItem={() => toggle(event.id)}
            rightComponent={
              <PickedMark isPicked={isApplied} size={20} emptyColor="base-primary-medium" />
            }
          />
        );
      })}
      {events.length === 0 && (
        <ThemedText variant="Bd14" style={styles.empty}>
          {translations['ui.empty']}
        </ThemedText>
      )}
    </View>
  );
}

/** Lets the person choose which events a character considers in one room. */
export const ChatbotThreadEventModal = createAsyncBottomSheetModal<
  ChatbotThreadEventModalParams,
  Answer
>('ChatbotThreadEventModal', ChatbotThreadEventModalBody);

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingHorizontal: 20, paddingBottom: 40 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  empty: { paddingVertical: 32, textAlign: 'center' },
});
