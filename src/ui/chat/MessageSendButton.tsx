import type { Ref } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { isBlank } from '@/i18n/isBlank';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ICON_CONTRAST, legible } from '@/ui/theme/legible';
import { useConversationTheme } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

export const SEND_BUTTON_HEIGHT = 30;
const SEND_ICON_SIZE = 20;
const SEND_ICON_PADDING = 5;

type MessageSendButtonProps = {
  ref?: Ref<ViewInstance>;
  text: string;
  disabled: boolean;
  maxMessageLength?: number;
  send: () => unknown;
};

/**
 * Sends the text, unless it is blank. A text that is too long is not sent, and the person reads
 * why.
 */
export function MessageSendButton({
  ref,
  text,
  disabled,
  maxMessageLength = Infinity,
  send,
}: MessageSendButtonProps) {
  const { translations } = useTranslations();
  const toast = useToast();

  function handlePress() {
    if (text.length <= maxMessageLength) return send();
    const message = fillPlaceholders(
      translations['chatbotThread.messageSendButton.warn-maxLength'],
      { MAX_MESSAGE_LENGTH: maxMessageLength },
    );
    toast.show({ message, status: 'error' });
  }

  return (
    <ChatbotMessageSendButton
      ref={ref}
      disabled={disabled || isBlank(text)}
      handlePress={handlePress}
    />
  );
}

type ChatbotMessageSendButtonProps = {
  ref?: Ref<ViewInstance>;
  icon?: IconName;
  /** What the button does, if it doesn't send. */
  label?: string;
  disabled?: boolean;
  handlePress: () => unknown;
};

/** The round button at the end of the text field. */
export function ChatbotMessageSendButton({
  ref,
  icon = 'send',
  label,
  disabled = false,
  handlePress,
}: ChatbotMessageSendButtonProps) {
  const { background } = useConversationTheme().screen;
  const { translations } = useTranslations();
  return (
    <View>
      <Touchable
        ref={ref}
        aria-label={label ?? translations['ui.send']}
        disabled={disabled}
        onPress={handlePress}
        style={{
          padding: SEND_ICON_PADDING,
          borderRadius: SEND_BUTTON_HEIGHT / 2,
          backgroundColor: background._90,
          opacity: disabled ? 0.5 : 1,
        }}
      >
        <SvgIcon
          name={icon}
          size={SEND_ICON_SIZE}
          color={legible(background._10, background._90, ICON_CONTRAST)}
        />
      </Touchable>
      {/* A disabled button takes no taps. On phones they would open the keyboard, since the field
          around the button gets them. In browsers they would close it. */}
      {disabled && (
        <Touchable
          role="none"
          aria-hidden
          tabIndex={-1}
          onPress={() => {}}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
