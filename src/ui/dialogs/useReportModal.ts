import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';

import { type ReasonChoice, ReasonModal, type ReasonModalParams } from './ReasonModal';
import { useAsyncModal } from './useAsyncModal';
import { useReword } from './useReword';

/** The key "etc" stands for the person's own words. */
export type ReportReasons = Readonly<Record<string, TextKey>>;

type Report = {
  reasons: ReportReasons;
  /** Gets the reason in the person's language, or in their own words. */
  send: (choice: ReasonChoice) => Promise<unknown>;
  /** Shown once it is sent, where `send` tells nothing of it. */
  success?: string;
} & Omit<ReasonModalParams, 'reportReasons' | 'draft'>;

/** Asks why something is reported. A reason that could not be sent is there for another try. */
export function useReportModal() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(ReasonModal);
  const reword = useReword();
  return ({ reasons, send, success, ...question }: Report) =>
    reword<ReasonChoice>({
      ask: (draft) =>
        show({
          ...question,
          reportReasons: Object.entries(reasons).map(([key, text]) => ({
            key,
            title: translations[text],
          })),
          draft,
        }),
      save: send,
      success,
    });
}
