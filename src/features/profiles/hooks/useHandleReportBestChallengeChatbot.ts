import { useReportBestChallengeChatbotMutation } from '@/api/best-challenge/mutations';

import { type ReportReasons, useReportReason } from './useReportReason';

const reasons: ReportReasons = {
  imageIllegalUsage: 'BestChallengeChatbotReportModal.reason1',
  copyrightCharacter: 'BestChallengeChatbotReportModal.reason2',
  nudity_violence: 'BestChallengeChatbotReportModal.reason3',
  etc: 'reportmodal.reason.etc',
};

/** Reports a character's entry in the contest of the best. Nobody is blocked. */
export function useHandleReportBestChallengeChatbot({ chatbotId }: { chatbotId: string }) {
  const askReason = useReportReason();
  const { mutateAsync: report } = useReportBestChallengeChatbotMutation();

  async function handlePressReport() {
    const reason = await askReason('report.title', reasons);
    if (reason) await report({ chatbotId, reason });
  }
  return { handlePressReport };
}
