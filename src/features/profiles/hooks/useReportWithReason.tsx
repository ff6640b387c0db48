import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { type ReasonChoice, ReasonModal } from '@/ui/dialogs/ReasonModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useReword } from '@/ui/dialogs/useReword';

import { ReportAdvice } from '../components/ReportAdvice';

/** The key "etc" stands for the person's own words. */
export type ReportReasons = Readonly<Record<string, TextKey>>;

type Report = {
  title: TextKey;
  titlePosition?: 'left' | 'center';
  reasons: ReportReasons;
  /** Gets the reason in the person's language. */
  send: (reason: string) => Promise<unknown>;
};

/** Asks why a character is reported. A reason that could not be sent is there for another try. */
export function useReportWithReason() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(ReasonModal);
  const reword = useReword();
  return ({ title, titlePosition, reasons, send }: Report) =>
    reword<ReasonChoice>({
      ask: (draft) =>
        show({
          title: translations[title],
          titlePosition,
          children: <ReportAdvice />,
          reportReasons: Object.entries(reasons).map(([key, text]) => ({
            key,
            title: translations[text],
          })),
          etcPlaceholder: translations['report_character.etc.placeholder'],
          buttonText: translations['report_character.title'],
          draft,
        }),
      save: ({ reason }) => send(reason),
    });
}
