import { useTranslations } from '@/i18n/useTranslations';
import { BasicModal } from '@/ui/dialogs/BasicModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { authoringTexts } from '../texts';

/** Shows how a text can name its reader. */
export function useNicknameTip() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(BasicModal);
  return () =>
    show({
      title: authoringTexts.tip,
      // Shown with its placeholder, which is what a person is to type.
      description: translations['create_character.description.tip.description'],
      textDescriptionAlign: 'center',
    });
}
