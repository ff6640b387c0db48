import { mutationHook } from '../cache/mutationHook';
import { legacyBestChallengeApi } from '../retired/legacyBestChallengeApi';
import { bestChallengeQueryKeys } from './queryKeys';

type Report = { chatbotId: string; reason: string };

export const useReportBestChallengeChatbotMutation = mutationHook(
  (report: Report) => legacyBestChallengeApi.reportBestChallengeChatbot(report),
  ({ chatbotId }) => [bestChallengeQueryKeys.bestChallengeChatbotReport(chatbotId)],
  { success: 'app.chatbotCommentSection.reportModal.toast.successful' },
);
