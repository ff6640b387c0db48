import type { ContentTargetType } from '@/api/reports/contract';
import {
  type ChattingContextReport,
  useChattingContextReportCreateMutation,
  useUpsertContentReport,
} from '@/api/reports/mutations';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { type ReasonChoice, ReasonModal } from '@/ui/dialogs/ReasonModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useReword } from '@/ui/dialogs/useReword';

import { ChattingContextReportInputModal } from './ChattingContextReportInputModal';
import { innerThoughtsReasons, isContextReason, messageReasonsFor } from './reportReasons';

export type ReportRequest = {
  targetType: Extract<ContentTargetType, 'InnerThoughts' | 'ChatbotMessages' | 'GroupChatMessages'>;
  /** The message that is reported. */
  targetId: string;
  messageModelType?: string;
} & Partial<
  Pick<
    ChattingContextReport,
    'chatbotId' | 'threadId' | 'languageCode' | 'pointAmount' | 'prevMessages'
  >
>;

/** Reports something that a character wrote, once the person has said what is wrong with it. */
export function useUpsertContentReportWithModals() {
  const { translations } = useTranslations();
  const { show: showReasons } = useAsyncModal(ReasonModal);
  const { show: showContextForm } = useAsyncModal(ChattingContextReportInputModal);
  const { mutateAsync: report } = useUpsertContentReport();
  const { mutateAsync: reportContext } = useChattingContextReportCreateMutation();
  const reword = useReword();

  const askForReason = (
    { targetType, messageModelType }: ReportRequest,
    draft?: ReasonChoice,
  ): Promise<ReasonChoice> => {
    const isThoughts = targetType === 'InnerThoughts';
    const reasons = isThoughts ? innerThoughtsReasons : messageReasonsFor(messageModelType);
    return showReasons({
      title: translations[`${isThoughts ? 'innerthoughts' : 'chatbotmessage'}reportmodal.title`],
      subTitle: isThoughts ? undefined : translations['chatbotmessagereportmodal.desc'],
      reportReasons: reasons.map(({ key, textKey }) => ({ key, title: translations[textKey] })),
      etcPlaceholder: translations['innerthoughtsreportmodal.placeholder'],
      buttonText: translations['chatbotmessagereportmodal.reportbtn'],
      draft,
    });
  };

  const sendContext = (request: ReportRequest, { reason, reasonType }: ReasonChoice) =>
    reword<Pick<ChattingContextReport, 'reasonDetail' | 'expectedAnswer'>>({
      ask: (draft) => showContextForm({ title: reason, draft }),
      save: (complaint) =>
        reportContext({
          chatbotId: request.chatbotId ?? '',
          threadId: request.threadId ?? '',
          languageCode: request.languageCode ?? 'ko',
          pointAmount: request.pointAmount ?? 0,
          reason,
          reasonType,
          messageId: request.targetId,
          modelType: request.messageModelType ?? '',
          prevMessages: request.prevMessages ?? [],
          ...complaint,
        }),
      success: translations['chattingContextReportInputModal.successToast'],
    });

  async function handlePressReport(request: ReportRequest) {
    const choice = await askOrNull(askForReason(request));
    if (!choice) return;
    if (isContextReason(choice.reasonType)) return sendContext(request, choice);
    const { targetType, targetId } = request;
    await reword<ReasonChoice>({
      // The first answer is there already. After a failure the person finds it in the dialog.
      ask: async (draft) => (draft ? askForReason(request, draft) : choice),
      save: ({ reason }) => report({ targetType, targetId, reason }),
      success: translations['chatbotmessagereportmodal.onsuccess'],
    });
  }
  return { handlePressReport };
}
