/*
 * Shows the filterable hashtags of the app language as chips and uploads the chosen ones after the
 * person has agreed to the rules. The selection is derived in each render from the person's own
 * changes or, before the first change, from the defaults. Pressing a chip goes through toggle, and
 * the button goes through register, which checks the selection, asks for agreement and only then
 * calls the parent's handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChatbotFilterableHashtagsByLanguage } from '@/api/best-challenge/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

/**
 * Checked only when a name is added. With four names chosen, a press on a fifth does nothing,
 * while a press on a chosen one still removes it.
 */
const MOST_HASHTAGS = 4;

type ChatbotSettingDraftFormProps = {
  /** These hashtags are chosen until the person changes them. They may arrive later. */
  defaultHashtags?: readonly string[];
  /**
   * Called only with at least one hashtag and after agreement. The array is a fresh copy, so the
   * handler may change it without touching the state here.
   */
  handleUploadChatbotSetting: (filterableHashtags: string[]) => Promise<void>;
};

/** Lets the person choose up to four hashtags, and confirm that the character follows the rules. */
export function ChatbotSettingDraftForm({
  defaultHashtags = [],
  handleUploadChatbotSetting,
}: ChatbotSettingDraftFormProps) {
  const { translations, appLanguage } = useTranslations();
  const { tokens } = useAppearance();
  const toast = useToast();
  const { show: askForAgreement } = useAsyncModal(AgreeModal);
  // isPending keeps the text for an empty list from flashing up while the hashtags are still
  // loading.
  const { data: hashtags = [], isPending } = useChatbotFilterableHashtagsByLanguage(appLanguage);
  // Undefined means that nothing has been changed yet, so defaults that arrive late still take
  // effect. An empty array is different: it wins over the defaults, so removing the last hashtag
  // does not bring them back.
  const [picked, setPicked] = useState<readonly string[]>();
  const filterableHashtags = picked ?? defaultHashtags;

  // Works on the visible selection, so the first press turns the defaults into the person's own
  // choice. With the defaults a and b, a press on b stores just a.
  function toggle(name: string) {
    if (filterableHashtags.includes(name))
      setPicked(filterableHashtags.filter((each) => each !== name));
    else if (filterableHashtags.length < MOST_HASHTAGS) setPicked([...filterableHashtags, name]);
  }

  async function register() {
    // Checked before the dialog opens, so that nobody is asked to agree to a selection that cannot
    // be uploaded.
    if (filterableHashtags.length === 0) {
      toast.show({ message: translations['chatbotSettingScreen.fillAll'], status: 'error' });
      return;
    }
    const rules = {
      title: translations['chatbotSetting.agreeModal.title'],
      desc: translations['chatbotSetting.agreeModal.desc'],
      buttonTitle: translations['chatbotSetting.agreeModal.buttonTitle'],
    };
    // Any falsy answer ends here without an upload, and the selection stays as it was.
    if (await askOrNull(askForAgreement(rules)))
      await handleUploadChatbotSetting([...filterableHashtags]);
  }

  // A hashtag without a name in the app language becomes an empty array, which flatMap drops, so
  // it gets no chip. The names serve as labels, as keys and as the stored values.
  const names = hashtags.flatMap((hashtag) => hashtag[appLanguage] || []);
  return (
    <View style={styles.form}>
      <View>
        <ThemedText required variant="h14">
          {translations['chatbotSetting.filterableHashtags'].trim()}
        </ThemedText>
        <ThemedText variant="p10" color={tokens['text-grayscale-tertiary']}>
          {translations['chatbotSetting.filterableHashtags.tip']}
        </ThemedText>
      </View>
      <View style={styles.hashtags}>
        {names.map((name) => (
          <Chip
            key={name}
            type="empty"
            onOff={filterableHashtags.includes(name) ? 'on' : 'off'}
            size="medium"
            disabled={false}
            label={name}
            onPress={() => toggle(name)}
          />
        ))}
        {names.length === 0 && !isPending && (
          <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']}>
            {translations['ui.empty']}
          </ThemedText>
        )}
      </View>
      <Button onPress={register}>{translations['chatbotSetting.register']}</Button>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  hashtags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
