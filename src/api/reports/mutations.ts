import { useMutation } from '@tanstack/react-query';

import { useCreateBlockedChatbotsMutation } from '../blocks/mutations';
import type { MutationMeta } from '../cache/mutationMeta';
import { legacyMiscReportApi } from '../retired/legacyMiscReportApi';
import type { ContentReport } from './contract';
import { submitReport } from './requests';

type CharacterReport = Omit<ContentReport, 'id' | 'targetType'> & { targetType: 'Chatbot' };

/** Reports a character. Once the service has taken the report, the character is blocked as well. */
export function useReportSubmitMutation() {
  const { mutate: block } = useCreateBlockedChatbotsMutation({ failure: 'ui.block_failed' });
  return useMutation({
    meta: { blocksScreen: true, success: 'report.message.success' },
    mutationFn: (report: CharacterReport) => submitReport(report),
    onSuccess: (_answer, { targetId }) => block({ chatbotId: targetId }),
  });
}

export const useMiscReportCreateMutation = (meta?: MutationMeta) =>
  useMutation({
    meta,
    mutationFn: (report: Record<string, unknown>) => legacyMiscReportApi.createMiscReport(report),
  });
