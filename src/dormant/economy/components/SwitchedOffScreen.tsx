/*
 * Fills a whole screen with the general "empty" notice under a header, whose back button lets the
 * person leave; the title can be left out.
 */
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ListNotice } from '@/ui/lists/ListNotice';

/** Shown if a promotion does not exist in the person's language. */
export function SwitchedOffScreen({ title }: { title?: string }) {
  const { translations } = useTranslations();
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={title} leftComponent={<BackButton />} />
      <ListNotice text={translations['ui.empty']} />
    </AppearanceSafeArea>
  );
}
