/*
 * Shows a character as a checkbox row, with a field for the chat code beside it if one is needed.
 * Whether it is needed follows from the character and the person's own threads, while the typed
 * code is local to the card. A press either reports the item to the parent, which owns the
 * selection, or moves the focus to the code field.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useMyChatbotThreads } from '@/api/threads/queries';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { useTranslations } from '@/i18n/useTranslations';
import { Input } from '@/ui/controls/Input';
import { Row } from '@/ui/controls/Row';
import { useChoiceFrame } from '@/ui/controls/useChoiceFrame';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { groupChatTexts } from '../texts';

type GroupChatSelectCardProps = {
  item: Chatbot;
  selected: boolean;
  /**
   * Gets the state before the press: false means that the character is to be added, true that it
   * is to be removed.
   */
  handlePressItem: (item: Chatbot, selected: boolean) => void;
};

/**
 * A character to pick. If it has a chat code, and the person has never talked to it, this asks for
 * the code first.
 */
export function GroupChatSelectCard({ item, selected, handlePressItem }: GroupChatSelectCardProps) {
  const { appLanguage } = useTranslations();
  const { tokens } = useAppearance();
  const frame = useChoiceFrame(selected);
  // Empty while the threads are loading, so a character with a code asks for it until a thread
  // with that character turns up.
  const { data: threads = [] } = useMyChatbotThreads();
  const [code, setCode] = useState('');
  const field = useRef<TextInputInstance>(null);
  // A character with the code "1234" and no thread needs it. One thread with the same chatbotId is
  // enough to hide the field, and a character without a code never shows it.
  const needsCode =
    Boolean(item.chattingCode) && !threads.some(({ chatbotId }) => chatbotId === item.id);

  // A selected character can be removed without the code. Otherwise the typed text has to equal
  // the code exactly. The last branch is reached only if needsCode is true, so the field is on the
  // screen when it gets the focus.
  function press() {
    if (selected || !needsCode || code === item.chattingCode) handlePressItem(item, selected);
    else field.current?.focus();
  }

  // The input is beside the row and not inside it, so a tap on the field doesn't count as a press
  // on the checkbox.
  return (
    <View style={[frame, styles.card]}>
      <Row
        role="checkbox"
        aria-checked={selected}
        onPress={press}
        picture={<ChatbotIcon chatbotId={item.id} size={60} />}
        title={getChatbotName(item, appLanguage)}
        style={styles.character}
      />
      {needsCode && (
        <View style={styles.code}>
          <Input
            ref={field}
            size="xsmall"
            placeholder={groupChatTexts.picker.code}
            value={code}
            onChangeText={setCode}
            keyboardType="number-pad"
            containerStyle={styles.field}
          />
          <ThemedText variant="p10" color={tokens['text-pink-secondary']} style={styles.hint}>
            {groupChatTexts.picker.codeHint}
          </ThemedText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 2 },
  character: { flex: 1 },
  code: { alignItems: 'center', gap: 4, width: 100 },
  field: { width: 80, paddingHorizontal: 8 },
  hint: { textAlign: 'center' },
});
