/*
 * Puts an element from the caller into a modal window at the lower right. A close request and a
 * press on the backdrop take the same path, so the caller's callback runs in both cases.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalWindow } from '@/ui/dialogs/ModalWindow';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';

type ChatbotThreadOptionsModalParams = {
  /**
   * Rendered as it is. It gets no function for closing from this window.
   */
  modal: ReactElement;
  onHide?: () => void;
};

function ChatbotThreadOptionsModalBody({
  modal,
  onHide,
  resolveAndHide,
}: ChatbotThreadOptionsModalParams & AsyncModalProps) {
  const { translations } = useTranslations();
  // The caller's onHide runs before the promise of the modal resolves. The modal resolves without
  // a value.
  const close = () => {
    onHide?.();
    resolveAndHide();
  };
  return (
    <ModalWindow
      label={translations['ui.options']}
      placement="flex-end"
      backdropColor={hexToRGBA(Palette.base._100, 0.3)}
      onRequestClose={close}
      onBackdropPress={close}
    >
      <View style={styles.corner}>{modal}</View>
    </ModalWindow>
  );
}

/** Shows any content in the lower right corner, above the conversation. */
export const ChatbotThreadOptionsModal = createAsyncModal<ChatbotThreadOptionsModalParams>(
  'ChatbotThreadOptionsModal',
  ChatbotThreadOptionsModalBody,
);

const styles = StyleSheet.create({ corner: { alignSelf: 'flex-end' } });
