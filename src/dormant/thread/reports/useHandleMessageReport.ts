import type { ChatbotMessage } from '@/api/messages/contract';
import { useChatbotThreadStateContext } from '@/features/thread/components/ChatbotThreadStateContext';
import { useUpsertContentReportWithModals } from '@/features/thread/reports/useUpsertContentReportWithModals';
import { useTranslations } from '@/i18n/useTranslations';

import { useFetchPrevMessagesMutation } from '../api/formerMessages';
import { usePointAmountByMessageMode } from '../former-modes/usePointAmountByMessageMode';

const CONTEXT_LENGTH = 10;

/** Reports a paid reply, together with the messages before it. */
export function useHandleMessageReport(message: ChatbotMessage) {
  const { threadId, threadType } = useChatbotThreadStateContext();
  const { appLanguage } = useTranslations();
  const { pointAmount } = usePointAmountByMessageMode({ mode: message.modelType });
  const { mutateAsync: fetchPrevMessages } = useFetchPrevMessagesMutation();
  const { handlePressReport } = useUpsertContentReportWithModals();

  async function handlePressMessageReport() {
    const before = await fetchPrevMessages({
      threadId,
      limitSize: CONTEXT_LENGTH,
      endBefore: message.snapshot,
    });
    await handlePressReport({
      targetType: 'ChatbotMessages',
      targetId: message.id,
      messageModelType: message.modelType,
      chatbotId: message.chatbotId,
      threadId,
      languageCode: message.languageCode ?? appLanguage,
      pointAmount,
      prevMessages: [...before, message].map(({ type, message: text = '' }) => ({
        type,
        message: text,
      })),
    });
  }

  return {
    isReportable: pointAmount > 0 && threadType !== 'LITE' && message.status === 'COMPLETED',
    handlePressMessageReport,
  };
}
