import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoomMessage } from '@/api/messages/cachedRoom';
import { plainText } from '@/ui/chat/plainText';
import { Touchable } from '@/ui/controls/Touchable';
import { BlockableArea } from '@/ui/dialogs/BlockableArea';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';

import type { MessageSelector } from '../hooks/useMessageSelector';

/** Null while nobody selects messages, so that the rows do not render with every new message. */
export const MessageSelectorContext = createContext<MessageSelector | null>(null);

type SelectableMessageProps = {
  message: RoomMessage;
  children: ReactNode;
};

/** While messages are selected, a layer above each one takes all touches. */
export function SelectableMessage({ message, children }: SelectableMessageProps) {
  const selector = use(MessageSelectorContext);
  const isOutside =
    selector?.selectMode === 'capture'
      ? // The picture leaves system messages out, so it neither begins nor ends with one.
        message.type === 'system'
      : // The service does not have it yet: deleted only here, it would still be sent and paid for.
        message.isUnconfirmed;
  const isSelected = selector?.selectedMessageIds.includes(message.id) ?? false;
  return (
    <View>
      <BlockableArea isRow isBlocked={selector !== null}>
        {children}
      </BlockableArea>
      {selector && (
        <Touchable
          role="checkbox"
          aria-checked={isSelected}
          aria-label={plainText(message.message ?? '')}
          disabled={isOutside}
          onPress={() => selector.handleSelectMessages(message)}
          style={[styles.layer, !isSelected && styles.dark]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  dark: { backgroundColor: hexToRGBA(Palette.base._100, 0.6) },
});
