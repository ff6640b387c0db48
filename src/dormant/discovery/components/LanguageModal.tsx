/*
 * Builds a full-page dialog that offers a list of languages and gives the chosen one back to
 * whoever opened it. The body is an ordinary component that receives its two exits as props, and
 * createAsyncModal turns it into something that can be shown and awaited. The same page therefore
 * needs no callback from its opener.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { LanguageChoice } from '@/i18n/languageName';
import { getLanguageCodeList } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { LanguageRows } from '@/ui/controls/LanguageRows';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalTitle, ModalWindow } from '@/ui/dialogs/ModalWindow';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

/**
 * Built once when the module loads. The choice "global" comes first, ahead of the languages
 * themselves, and is the reason why the type is LanguageChoice.
 */
const codes: readonly LanguageChoice[] = ['global', ...getLanguageCodeList()];

/**
 * There are two ways out. A press on a language row calls resolveAndHide with that choice, while
 * the back button and the window's own close request call hide, which carries no choice.
 */
function LanguageModalBody({ resolveAndHide, hide }: AsyncModalProps<LanguageChoice>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <ModalWindow
      placement="flex-start"
      backdropColor={tokens['base-grayscale-background']}
      onRequestClose={hide}
    >
      <AppearanceSafeArea role="none" style={styles.page}>
        <ScreenHeader leftComponent={<BackButton force onPress={hide} />} />
        <ScrollView contentContainerStyle={styles.content}>
          <ModalTitle variant="h18">{translations['app.languageModal.title']}</ModalTitle>
          <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']} style={styles.text}>
            {translations['app.languageModal.desc']}
          </ThemedText>
          <LanguageRows codes={codes} look="filled" onChoose={resolveAndHide} />
        </ScrollView>
      </AppearanceSafeArea>
    </ModalWindow>
  );
}

/** A page that asks for the language of the listed characters. */
export const LanguageModal = createAsyncModal<object, LanguageChoice>(
  'LanguageModal',
  LanguageModalBody,
);

/**
 * Stretching lets the page take the whole width of the window, even though the window may align
 * its content to one side.
 */
const styles = StyleSheet.create({
  page: { alignSelf: 'stretch' },
  content: { paddingHorizontal: 20, paddingBottom: 40 },
  text: { marginTop: 8, marginBottom: 24 },
});
