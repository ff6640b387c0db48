import { useReportSubmitMutation } from '@/api/reports/mutations';

import { type ReportReasons, useReportWithReason } from './useReportWithReason';

const reasons: ReportReasons = {
  image_theft: 'report_character.reason.image_theft',
  nudity_violence: 'report_character.reason.nudity_violence',
  etc: 'reportmodal.reason.etc',
};

/** Reports a character, which is blocked then as well. */
export function useHandleReportChatbot({ chatbotId }: { chatbotId: string }) {
  const reportWithReason = useReportWithReason();
  const { mutateAsync: report } = useReportSubmitMutation();
  return {
    handlePressReport: () =>
      reportWithReason({
        title: 'chatbotprofile.reporttitle',
        reasons,
        send: (reason) => report({ targetType: 'Chatbot', targetId: chatbotId, reason }),
      }),
  };
}
