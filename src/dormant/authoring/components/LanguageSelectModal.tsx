import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { LanguageRows } from '@/ui/controls/LanguageRows';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { ListNotice } from '@/ui/lists/ListNotice';
import { createAsyncBottomSheetModal } from '@/ui/sheets/createAsyncBottomSheetModal';
import { SheetContent } from '@/ui/sheets/SheetContent';

type LanguageSelectModalParams = { languages: readonly LanguageCode[] };

function LanguageSelectModalBody({
  languages,
  resolveAndHide,
}: LanguageSelectModalParams & AsyncModalProps<LanguageCode>) {
  const { translations } = useTranslations();
  return (
    <SheetContent title={translations['app.TranslateFieldScreen.languageModal.title']}>
      {languages.length > 0 ? (
        <LanguageRows codes={languages} onChoose={resolveAndHide} />
      ) : (
        <ListNotice text={translations['ui.no_language_left']} />
      )}
    </SheetContent>
  );
}

/** Asks for a language into which the text can still be translated. */
export const LanguageSelectModal = createAsyncBottomSheetModal<
  LanguageSelectModalParams,
  LanguageCode
>('LanguageSelectModal', LanguageSelectModalBody);
