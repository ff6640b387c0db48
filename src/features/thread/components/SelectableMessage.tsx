import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoomMessage } from '@/api/messages/cachedRoom';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { plainText } from '@/ui/chat/plainText';
import { Touchable } from '@/ui/controls/Touchable';
import { BlockableArea } from '@/ui/dialogs/BlockableArea';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { isInPicture } from '../capture/isInPicture';
import type { MessageSelector } from '../hooks/useMessageSelector';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';

/** Null while nobody selects messages. So a new message does not draw all rows again. */
export const MessageSelectorContext = createContext<MessageSelector | null>(null);

/** The dark layer over everything that isn't selected. */
export const SELECTION_SHADE = hexToRGBA(Palette.base._100, 0.6);

type SelectableMessageProps = {
  message: RoomMessage;
  children: ReactNode;
};

/** While the person selects messages, a layer above each message takes all touches. */
export function SelectableMessage({ message, children }: SelectableMessageProps) {
  const selector = use(MessageSelectorContext);
  const { screen } = useThreadAppTheme();
  return (
    <View style={selector && { backgroundColor: screen.background._10 }}>
      <BlockableArea isRow isBlocked={selector !== null}>
        {children}
      </BlockableArea>
      {selector && <SelectionLayer message={message} selector={selector} />}
    </View>
  );
}

/** For elements between the messages. People can't select them. */
export function ShadedWhileSelecting({ children }: { children: ReactNode }) {
  const isSelecting = use(MessageSelectorContext) !== null;
  const { screen } = useThreadAppTheme();
  return (
    <View style={isSelecting && { backgroundColor: screen.background._10 }}>
      {children}
      {isSelecting && <View style={[styles.layer, styles.dark]} />}
    </View>
  );
}

type SelectionLayerProps = {
  message: RoomMessage;
  selector: MessageSelector;
};

function SelectionLayer({ message, selector }: SelectionLayerProps) {
  const label = useMessageInWords(message);
  const isOutside =
    selector.selectMode === 'capture'
      ? // Some messages are left out of the picture, so it can't begin or end with them.
        !isInPicture(message)
      : // It is not sent yet. Deleted only here, it would still be sent and paid for.
        message.isUnconfirmed;
  const isSelected = selector.selectedMessageIds.includes(message.id);
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={label}
      disabled={isOutside}
      onPress={() => selector.handleSelectMessages(message)}
      style={[styles.layer, !isSelected && styles.dark]}
    />
  );
}

/** The text of a message. If it has none, says what it is. */
function useMessageInWords({ message = '', status, type }: RoomMessage) {
  const { translations } = useTranslations();
  const name = useChatbotName(useChatbotThreadStateContext().chatbotId);
  if (status === 'PROCESSING') return fillPlaceholders(translations['ui.message.typing'], { name });
  return plainText(message, { isTyped: type === 'user' }) || translations['ui.photo'];
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  dark: { backgroundColor: SELECTION_SHADE },
});
