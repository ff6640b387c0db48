import { useReportSubmitMutation } from '@/api/reports/mutations';

import { type ReportReasons, useReportReason } from './useReportReason';

const reasons: ReportReasons = {
  image_theft: 'report_character.reason.image_theft',
  nudity_violence: 'report_character.reason.nudity_violence',
  etc: 'reportmodal.reason.etc',
};

/** Reports a character, which is blocked then as well. */
export function useHandleReportChatbot({ chatbotId }: { chatbotId: string }) {
  const askReason = useReportReason();
  const { mutateAsync: report } = useReportSubmitMutation();

  async function handlePressReport() {
    const reason = await askReason('chatbotprofile.reporttitle', reasons);
    if (reason) await report({ targetType: 'Chatbot', targetId: chatbotId, reason });
  }
  return { handlePressReport };
}
