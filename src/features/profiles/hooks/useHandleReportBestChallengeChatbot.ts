import { useReportBestChallengeChatbotMutation } from '@/api/best-challenge/mutations';

import { type ReportReasons, useReportWithReason } from './useReportWithReason';

const reasons: ReportReasons = {
  imageIllegalUsage: 'BestChallengeChatbotReportModal.reason1',
  copyrightCharacter: 'BestChallengeChatbotReportModal.reason2',
  nudity_violence: 'BestChallengeChatbotReportModal.reason3',
  etc: 'reportmodal.reason.etc',
};

/** Reports a character's entry in the contest of the best. Nobody is blocked. */
export function useHandleReportBestChallengeChatbot({ chatbotId }: { chatbotId: string }) {
  const reportWithReason = useReportWithReason();
  const { mutateAsync: report } = useReportBestChallengeChatbotMutation();
  return {
    handlePressReport: () =>
      reportWithReason({
        title: 'report.title',
        titlePosition: 'left',
        reasons,
        send: (reason) => report({ chatbotId, reason }),
      }),
  };
}
