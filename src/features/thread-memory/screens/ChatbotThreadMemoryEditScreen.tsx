import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ApiError, isMissing } from '@/api/client/ApiError';
import { useChatbotThreadMemoryUpdateMutation } from '@/api/memories/mutations';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { FormField } from '@/ui/forms/FormField';
import { FormScreen } from '@/ui/forms/FormScreen';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { AppearanceContext, useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

const MEMORY_LENGTH = 500;
const SUMMARY_LENGTH = 1000;

const refusals: Readonly<Record<string, string | undefined>> = fixedTexts.refusals;

/** Lets the person correct what a character remembers. */
export const ChatbotThreadMemoryEditScreen = () => (
  <AppearanceContext value={{ inheritThreadTheme: true, threadType: 'STORY' }}>
    <MemoryForm />
  </AppearanceContext>
);

function MemoryForm() {
  const {
    threadId: chatbotThreadId,
    memoryId,
    summary,
    isSummarizedMemory,
  } = useScreenParams('ChatbotThreadMemoryEdit');
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const toast = useToast();
  const navigation = useScreenNavigation();
  const form = useForm({ mode: 'all', defaultValues: { summary } });
  const { mutateAsync: update } = useChatbotThreadMemoryUpdateMutation({ chatbotThreadId });
  const limit = isSummarizedMemory ? SUMMARY_LENGTH : MEMORY_LENGTH;

  // The menu that led here is a window of its own. While it is closing, `autoFocus` opens no keyboard
  // on Android.
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        if (!data.closing) form.setFocus('summary');
      }),
    [form, navigation],
  );

  async function save({ summary: text }: { summary: string }) {
    const emptied = translations['chatbotthreaddailymemoryeditscreen.updateEmptyMemoryPlaceholder'];
    try {
      await update({ memoryId, data: { summary: text || emptied } });
    } catch (error) {
      const code = error instanceof ApiError ? error.message : '';
      const gone = isMissing(error) ? translations['ui.error.not_found'] : undefined;
      toast.showError(error, {
        message: gone ?? refusals[code] ?? fixedTexts.thread.memoryNotSaved,
      });
      throw error;
    }
  }

  return (
    <FormScreen
      title={translations['chatbotthreaddailymemoryeditscreen.updatetitlelabel']}
      form={form}
      keepAs={`memory-${memoryId}`}
      onSave={save}
      savesOnlyChanges
    >
      <View style={styles.advice}>
        <SvgIcon name="info-circle" size={16} color={tokens['text-grayscale-tertiary']} />
        <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']} style={styles.words}>
          {translations['chatbotthreaddailymemoryeditscreen.alertlabel']}
        </ThemedText>
      </View>
      <FormField
        control={form.control}
        name="summary"
        label={translations['chatbotthreadmemoryscreen.memorytab']}
        placeholder={translations['chatbotthreaddailymemoryeditscreen.updatememoryplaceholder']}
        multiline
        autoFocus
        numberOfLines={10}
        limit={limit}
        limitMessage={fillPlaceholders(
          translations['chatbotthreaddailymemoryeditscreen.maxlengthruleslabel'],
          { maxlength: limit },
        )}
        counter="spaced"
        inputContainerStyle={styles.field}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  advice: { flexDirection: 'row', gap: 6 },
  words: { flex: 1 },
  field: { minHeight: 240 },
});
