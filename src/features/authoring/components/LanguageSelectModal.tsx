import { StyleSheet, View } from 'react-native';

import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { LanguageRows } from '@/ui/controls/LanguageRows';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import { ListNotice } from '@/ui/lists/ListNotice';
import { createAsyncBottomSheetModal } from '@/ui/sheets/createAsyncBottomSheetModal';

type LanguageSelectModalParams = { languages: readonly LanguageCode[] };

function LanguageSelectModalBody({
  languages,
  resolveAndHide,
}: LanguageSelectModalParams & AsyncModalProps<LanguageCode>) {
  const { translations } = useTranslations();
  return (
    <View style={styles.sheet}>
      <ModalTitle variant="Hd18" style={styles.title}>
        {translations['app.TranslateFieldScreen.languageModal.title']}
      </ModalTitle>
      {languages.length > 0 ? (
        <LanguageRows codes={languages} onChoose={resolveAndHide} />
      ) : (
        <ListNotice text={translations['ui.no_language_left']} />
      )}
    </View>
  );
}

/** One of the languages into which a text can still be translated. */
export const LanguageSelectModal = createAsyncBottomSheetModal<
  LanguageSelectModalParams,
  LanguageCode
>('LanguageSelectModal', LanguageSelectModalBody);

const styles = StyleSheet.create({
  sheet: { gap: 20, padding: 20, paddingTop: 0 },
  title: { textAlign: 'center' },
});
