import { getLanguageImage } from '@/i18n/languageImages';
import { getLanguageText } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { Questions } from '@/ui/dialogs/gallery';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';

import { BottomSheetInputModal } from './BottomSheetInputModal';
import { MultiSelectModal } from './MultiSelectModal';
import { SingleSelectModal } from './SingleSelectModal';

const languages = ['ko', 'ja', 'en'] as const;

function Sheets() {
  const { translations } = useTranslations();
  const select = useAsyncModal(SingleSelectModal);
  const multiSelect = useAsyncModal(MultiSelectModal);
  const input = useAsyncModal(BottomSheetInputModal);
  const title = translations['ui.options'];
  const options = [
    { value: 'on', label: translations['ui.on'] },
    { value: 'off', label: translations['ui.off'] },
  ];
  const questions = {
    SingleSelectModal: () => select.show({ title, options, initialOption: 'off' }),
    MultiSelectModal: () =>
      multiSelect.show({
        title,
        options: languages.map((value) => ({
          value,
          label: getLanguageText(value) ?? value,
          imageSource: getLanguageImage(value),
        })),
        allImageSource: getLanguageImage('global'),
        initialOptions: [],
        max: 2,
      }),
    BottomSheetInputModal: () =>
      input.show({
        title,
        label: translations['ui.notice'],
        maxCount: 10,
        isRequired: true,
        cancelButtonTitle: translations.cancel,
      }),
    'two in a row': async () => {
      const choice = await askOrNull(select.show({ title, options }));
      const text = await askOrNull(input.show({ title: translations['ui.notice'] }));
      return { ...choice, ...text };
    },
  };
  return <Questions questions={questions} />;
}

export const gallery: GallerySection[] = [{ title: 'Sheets', render: () => <Sheets /> }];
