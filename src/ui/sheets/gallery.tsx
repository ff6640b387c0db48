import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { Questions } from '@/ui/dialogs/gallery';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';

import { BottomSheetInputModal } from './BottomSheetInputModal';
import { SingleSelectModal } from './SingleSelectModal';

function Sheets() {
  const { translations } = useTranslations();
  const select = useAsyncModal(SingleSelectModal);
  const input = useAsyncModal(BottomSheetInputModal);
  const title = translations['ui.options'];
  const options = [
    { value: 'on', label: translations['ui.on'] },
    { value: 'off', label: translations['ui.off'] },
  ];
  const questions = {
    SingleSelectModal: () => select.show({ title, options, initialOption: 'off' }),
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
