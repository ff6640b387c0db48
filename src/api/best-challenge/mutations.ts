import { mutationHook } from '../cache/mutationHook';
import { queryKeys } from '../cache/queryKeys';
import { legacyBestChallengeApi } from '../retired/legacyBestChallengeApi';

type Report = { chatbotId: string; reason: string };

export const useReportBestChallengeChatbotMutation = mutationHook(
  (report: Report) => legacyBestChallengeApi.reportBestChallengeChatbot(report),
  ({ chatbotId }) => [queryKeys.bestChallengeChatbotReport(chatbotId)],
  { failure: 'error', success: 'app.chatbotCommentSection.reportModal.toast.successful' },
);
