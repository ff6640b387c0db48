import { type ReactNode, use, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  useWindowDimensions,
  View,
  type ViewInstance,
} from 'react-native';

import { FieldBox } from '@/ui/controls/FieldBox';
import { Touchable } from '@/ui/controls/Touchable';
import { TypingContext } from '@/ui/controls/typing';
import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { MESSAGE_FONT_SIZES } from '@/ui/text/messageFontSizes';
import { ThemedText } from '@/ui/text/ThemedText';
import { Typography } from '@/ui/text/typography';
import { useScriptFont } from '@/ui/text/useScriptFont';
import { useConversationTheme } from '@/ui/theme/useAppearance';
import { useUserFontSize } from '@/ui/theme/userPreferences';

import { ActionBar } from './ActionBar';
import { withoutEmptyMark } from './actionMark';
import { MessageSendButton, SEND_BUTTON_HEIGHT } from './MessageSendButton';
import { useActionMark } from './useActionMark';
import { usePressByEnter } from './usePressByEnter';

const FIELD_HEIGHT = 40;
const PADDING = (FIELD_HEIGHT - SEND_BUTTON_HEIGHT) / 2;
const TALLEST = 144;

type MessageFieldProps = {
  text: string;
  write: (text: string) => void;
  /** The button ignores further presses until this promise has settled. */
  send: () => unknown;
  /** False while the person has to wait for something else. They can go on typing. */
  canSend?: boolean;
  /** Draws the field as if it were disabled, while the person has to wait for something else. */
  isDimmed?: boolean;
  /** The name of the field for screen readers, even if it shows another placeholder. */
  label: string;
  placeholder?: string;
  maxMessageLength?: number;
  /** Shows the button for the action mark, and counts the letters. */
  hasActions?: boolean;
  /** On computers, Enter presses the send button. */
  sendsByEnter?: boolean;
  /** Why the person can't write here. A press explains more, or leads to the solution. */
  barrier?: { reason: string; onPress?: () => unknown };
  /** Shown to the left of the field, such as tools or a photo. */
  start?: ReactNode;
  /** Shown above the field while it has the focus. */
  notice?: ReactNode;
  /** Replaces the send button. Use a `ChatbotMessageSendButton` with another action. */
  button?: ReactNode;
  onFocus?: () => void;
};

/** The text field at the bottom of a conversation, with its send button. */
export function MessageField({
  text,
  write,
  send,
  canSend = true,
  isDimmed = false,
  label,
  barrier,
  placeholder = barrier?.reason ?? label,
  maxMessageLength,
  hasActions = false,
  sendsByEnter = false,
  start,
  notice,
  button,
  onFocus,
}: MessageFieldProps) {
  const { screen, message } = useConversationTheme();
  const font = Typography[MESSAGE_FONT_SIZES[useUserFontSize()].main];
  const scriptFont = useScriptFont();
  const window = useWindowDimensions();
  // In browsers the keyboard makes the window smaller.
  const height = Platform.OS === 'web' ? globalThis.screen.height : window.height;
  const { cursor, change, select, toggleMark } = useActionMark({ text, write });
  const noteLetter = use(TypingContext);
  const field = useRef<TextInputInstance>(null);
  const sendButton = useRef<ViewInstance>(null);
  const pressByEnter = usePressByEnter(sendButton);
  const [inputFocused, setInputFocused] = useState(false);

  useHardwareBackButton(() => {
    // The phone has closed its keyboard, but the field still has the focus.
    if (!Keyboard.isVisible()) return false;
    field.current?.blur();
    return true;
  }, inputFocused);

  const { background, text: textColors } = barrier || isDimmed ? message.system : message.chatbot;
  const color = textColors._50;
  const hintColor = barrier ? color : textColors._10;

  const words = hasActions ? withoutEmptyMark(text) : text;

  function sendText() {
    if (words !== text) write(words);
    // The button is disabled when the text is gone. People who have pressed it with a key would
    // then lose the focus. After a tap, the phone's keyboard would cover the reply.
    if (Platform.OS === 'web' && document.activeElement?.matches(':focus-visible')) {
      field.current?.focus();
    }
    return send();
  }

  return (
    <View style={[styles.area, { backgroundColor: screen.background._30 }]}>
      {inputFocused && notice}
      {/* Usually the placeholder shows the reason, but a draft hides it. This text is for
          fingers. Keyboards and screen readers have the button over the field. */}
      {barrier && text !== '' && (
        <Touchable aria-hidden tabIndex={-1} onPress={barrier.onPress}>
          <ThemedText variant="p12" color={screen.text._50}>
            {barrier.reason}
          </ThemedText>
        </Touchable>
      )}
      {inputFocused && hasActions && (
        <ActionBar
          length={text.length}
          limit={maxMessageLength}
          toggleMark={() => {
            noteLetter();
            toggleMark();
          }}
        />
      )}
      <View style={styles.row}>
        {start}
        <FieldBox
          field={field}
          disabled={barrier !== undefined}
          style={[styles.frame, { backgroundColor: background._10 }]}
        >
          <TextInput
            ref={field}
            aria-label={label}
            multiline
            editable={!barrier}
            value={text}
            selection={hasActions ? cursor : undefined}
            placeholder={placeholder}
            placeholderTextColor={hintColor}
            onChangeText={(changed) => {
              noteLetter();
              change(changed);
            }}
            onKeyPress={sendsByEnter ? pressByEnter : undefined}
            onSelectionChange={({ nativeEvent }) => select(nativeEvent.selection)}
            onFocus={() => {
              onFocus?.();
              setInputFocused(true);
            }}
            onBlur={() => setInputFocused(false)}
            style={[
              font,
              scriptFont(text || placeholder),
              styles.text,
              {
                lineHeight: Math.round(font.fontSize * 1.35),
                color,
                maxHeight: Math.min(height * 0.17, TALLEST),
              },
            ]}
          />
          {button ?? (
            <MessageSendButton
              ref={sendButton}
              text={words}
              disabled={!canSend || barrier !== undefined}
              maxMessageLength={maxMessageLength}
              send={sendText}
            />
          )}
          {barrier?.onPress && (
            <Touchable
              aria-label={barrier.reason}
              onPress={barrier.onPress}
              style={StyleSheet.absoluteFill}
            />
          )}
        </FieldBox>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  frame: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: FIELD_HEIGHT,
    padding: PADDING,
    borderRadius: FIELD_HEIGHT / 2,
  },
  text: {
    flex: 1,
    minHeight: SEND_BUTTON_HEIGHT,
    margin: 0,
    paddingHorizontal: 10,
    paddingVertical: 5,
    textAlignVertical: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
