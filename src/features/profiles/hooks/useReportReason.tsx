import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { ReasonModal } from '@/ui/dialogs/ReasonModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { ReportAdvice } from '../components/ReportAdvice';

/** The key "etc" stands for the person's own words. */
export type ReportReasons = Readonly<Record<string, TextKey>>;

/** Asks why a character is reported. Gives the reason in the person's language, or null. */
export function useReportReason() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(ReasonModal);
  return async (title: TextKey, reasons: ReportReasons): Promise<string | null> => {
    const answer = await askOrNull(
      show({
        title: translations[title],
        children: <ReportAdvice />,
        reportReasons: Object.entries(reasons).map(([key, text]) => ({
          key,
          title: translations[text],
        })),
        etcPlaceholder: translations['report_character.etc.placeholder'],
        buttonText: translations['report_character.title'],
      }),
    );
    return answer && answer.reason;
  };
}
