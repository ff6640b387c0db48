/*
 * Offers both hashtag sheets in the gallery, each opened by its own entry with the same title,
 * preselection and limit.
 */
import { useTranslations } from '@/i18n/useTranslations';
import { Questions } from '@/ui/dialogs/gallery';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';

import { TagSearchModal } from './components/TagSearchModal';
import { TagSelectModal } from './components/TagSelectModal';

function TagSheets() {
  const { translations } = useTranslations();
  const select = useAsyncModal(TagSelectModal);
  const search = useAsyncModal(TagSearchModal);
  // The three preselected ids already fill max, so picking a fourth tag shows at once how the
  // oldest pick is dropped.
  const chosen = {
    title: translations['hashtagSelect.header'],
    initialSelectedTagIds: ['판타지', '힐링', '동물'],
    max: 3,
  };
  return (
    <Questions
      questions={{
        TagSelectModal: () => select.show({ ...chosen, disabledTagIds: ['코미디'] }),
        TagSearchModal: () => search.show(chosen),
      }}
    />
  );
}

export const gallery: GallerySection[] = [{ title: 'Hashtag sheets', render: () => <TagSheets /> }];
