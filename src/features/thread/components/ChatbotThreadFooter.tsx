import { useRef, useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';

import { useComposer, useComposerText } from '@/api/messages/useComposer';
import { useMyMultiProfileById } from '@/api/personas/queries';
import { useChatbotThread } from '@/api/threads/queries';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { FieldBox } from '@/ui/controls/FieldBox';
import { growingField } from '@/ui/controls/growingField';
import { Touchable } from '@/ui/controls/Touchable';
import { useHardwareBackButton } from '@/ui/dialogs/BackButtonStackProvider';
import { MESSAGE_FONT_SIZES } from '@/ui/text/messageFontSizes';
import { ThemedText } from '@/ui/text/ThemedText';
import { Typography } from '@/ui/text/typography';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';
import { useUserFontSize } from '@/ui/theme/userPreferences';

import { useActionMark } from '../hooks/useActionMark';
import { useEnrichedMessage } from '../hooks/useEnrichedMessage';
import { ChatbotThreadKeyboardAreaButton } from './ChatbotThreadKeyboardAreaButton';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';
import { useKeyboardAvoidingViewContext } from './KeyboardAvoidingView';
import { MessageSendButton, SEND_BUTTON_HEIGHT } from './MessageSendButton';

const FIELD_HEIGHT = 40;
const PADDING = (FIELD_HEIGHT - SEND_BUTTON_HEIGHT) / 2;
const TALLEST = 144;

type ChatbotThreadFooterProps = {
  /** The room waits for an answer. What is typed meanwhile stays. */
  relatedDisabled: boolean;
  maxMessageLength: number;
  openDrawer: () => void;
};

/** The text field with its buttons. Only this part of the room renders with every letter. */
export function ChatbotThreadFooter({
  relatedDisabled,
  maxMessageLength,
  openDrawer,
}: ChatbotThreadFooterProps) {
  const { threadId, multiProfileId = '' } = useChatbotThreadStateContext();
  const { translations } = useTranslations();
  const { screen, message } = useThreadAppTheme();
  const font = Typography[MESSAGE_FONT_SIZES[useUserFontSize()].main];
  const { height } = useWindowDimensions();
  const { hideKeyboardAreaView } = useKeyboardAvoidingViewContext();
  const { data: thread } = useChatbotThread(threadId);
  // Null means that the persona was deleted. Undefined means that it is still loading.
  const isPersonaMissing = useMyMultiProfileById(multiProfileId).data === null;

  const composer = useComposer(threadId);
  const text = useComposerText(threadId);
  const write = (next: string) => composer.write(next);
  const { cursor, select, toggleMark } = useActionMark({ text, write });
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);

  useEnrichedMessage(threadId);
  useHardwareBackButton(() => {
    field.current?.blur();
    return true;
  }, isFocused);

  const colors = isPersonaMissing
    ? { box: message.system.background._10, text: message.system.text._50 }
    : { box: message.chatbot.background._10, text: message.chatbot.text._50 };

  function placeholder() {
    if (relatedDisabled) return translations['chat.message_input.waiting_reply.placeholder'];
    if (isPersonaMissing) return fixedTexts.thread.personaDeleted;
    return translations['chat.message_input.placeholder'];
  }

  return (
    <View style={[styles.composer, { backgroundColor: screen.background._30 }]}>
      {isFocused && (
        <View style={styles.above}>
          <Touchable
            onPress={toggleMark}
            style={[styles.mark, { backgroundColor: screen.background._10 }]}
          >
            <ThemedText variant="p13" color={screen.text._10}>
              {`*(${translations.action})*`}
            </ThemedText>
          </Touchable>
          <ThemedText
            variant="p12"
            color={text.length >= maxMessageLength ? Palette.alert._50 : screen.text._50}
          >
            {`${text.length} / ${maxMessageLength}`}
          </ThemedText>
        </View>
      )}
      <View style={styles.row}>
        <ChatbotThreadKeyboardAreaButton
          hasThreadNotification={thread?.showChatbotBadge ?? false}
          style={styles.tools}
        />
        <FieldBox
          field={field}
          disabled={isPersonaMissing}
          style={[styles.frame, { backgroundColor: colors.box }]}
        >
          <TextInput
            ref={field}
            aria-label={translations['chat.message_input.placeholder']}
            multiline
            editable={!isPersonaMissing}
            value={text}
            selection={cursor}
            placeholder={placeholder()}
            placeholderTextColor={hexToRGBA(colors.text, 0.6)}
            onChangeText={write}
            onSelectionChange={({ nativeEvent }) => select(nativeEvent.selection)}
            onFocus={() => {
              hideKeyboardAreaView();
              setFocused(true);
            }}
            onBlur={() => setFocused(false)}
            style={[
              font,
              styles.text,
              growingField,
              {
                lineHeight: Math.round(font.fontSize * 1.35),
                color: colors.text,
                maxHeight: Math.min(height * 0.17, TALLEST),
              },
            ]}
          />
          <MessageSendButton
            relatedDisabled={relatedDisabled}
            maxMessageLength={maxMessageLength}
          />
          {isPersonaMissing && (
            <Touchable
              aria-label={fixedTexts.thread.personaDeleted}
              onPress={openDrawer}
              style={StyleSheet.absoluteFill}
            />
          )}
        </FieldBox>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  above: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  mark: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 14 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  tools: { marginBottom: 2 },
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
