import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { growingField } from '@/ui/controls/growingField';
import { Input } from '@/ui/controls/Input';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import { Touchable } from '@/ui/controls/Touchable';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useSaveAndClose } from '../hooks/useSaveAndClose';

const STATUS_MESSAGE_MAX_LENGTH = 72;

/** What a character says on its contact card to everybody who has befriended it. */
export function EditChatbotStatusMessageScreen() {
  const { chatbotId } = useScreenParams('EditChatbotStatusMessage');
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const confirm = useConfirm();
  const { data: chatbot } = useChatbotById({ chatbotId });
  // Until something is typed, the field shows the record, however late that comes.
  const [typed, setTyped] = useState<string>();
  const text = typed ?? chatbot?.statusMessage ?? '';
  const isTooLong = text.length > STATUS_MESSAGE_MAX_LENGTH;
  const isChanged = typed !== undefined && typed !== (chatbot?.statusMessage ?? '');
  const isReady = isChanged && typed.trim().length <= STATUS_MESSAGE_MAX_LENGTH;
  const saveAndClose = useSaveAndClose(chatbotId, isChanged);

  async function save() {
    if (!chatbot || isTooLong) return;
    const isSure = await confirm({
      title: translations['app.status-message.edit-modal.title'],
      description: translations['app.status-message.edit-modal.body'],
      confirmTitle: translations.confirm,
    });
    if (isSure) await saveAndClose({ statusMessage: text });
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['app.statusMessage']}
        leftComponent={<BackButton />}
        rightComponent={
          <Touchable onPress={save}>
            <ThemedText
              variant="p14"
              color={tokens[isReady ? 'text-pink-primary' : 'text-grayscale-tertiary']}
            >
              {translations['chatbotstoryform.savebtnlabel']}
            </ThemedText>
          </Touchable>
        }
      />
      <FormScroll contentContainerStyle={styles.page}>
        <View style={styles.field}>
          <Input
            autoFocus
            multiline
            size="unstyled"
            status="unstyled"
            value={text}
            onChangeText={setTyped}
            aria-label={translations['app.statusMessage']}
            isWrong={isTooLong}
            placeholder={translations['app.status-message.write-status-message']}
            style={growingField}
            containerStyle={[
              styles.line,
              {
                borderBottomWidth: 1,
                borderColor: tokens[isTooLong ? 'text-status-error' : 'text-grayscale-placeholder'],
              },
            ]}
          />
          <LengthCounter length={text.length} limit={STATUS_MESSAGE_MAX_LENGTH} />
        </View>
        <View style={styles.field}>
          <ThemedText variant="h14">
            {translations['app.auto-status-message.screen.disclaimer.title']}
          </ThemedText>
          <ThemedText variant="Bd13" color={tokens['text-grayscale-secondary']}>
            {translations['app.status-message.edit-disclaimer']}
          </ThemedText>
        </View>
      </FormScroll>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 32, padding: 20 },
  field: { gap: 8 },
  line: { paddingHorizontal: 0, paddingVertical: 12 },
});
