import { useMutation } from '@tanstack/react-query';

import { legacyMessageApi } from '../retired/legacyMessageApi';
import {
  deleteChatbotMessage,
  deleteMultipleChatbotMessages,
  type MessageAddress,
  updateChatbotMessage,
} from './requests';

// What these change comes back to the room as a live event.

export const useUpdateChatbotMessageMutation = () =>
  useMutation({ mutationFn: updateChatbotMessage });

export const useAbortChatbotMessageMutation = () =>
  useMutation({
    mutationFn: (address: MessageAddress) =>
      updateChatbotMessage({ ...address, status: 'ABORTED' }),
  });

interface SituationEdit extends MessageAddress {
  situationDescription: string;
}

export const useUpdateChatbotSituationScriptMutation = () =>
  useMutation({
    mutationFn: ({ situationDescription, ...address }: SituationEdit) =>
      updateChatbotMessage({
        ...address,
        message: situationDescription,
        modified: true,
        modifiedReason: '상황 스크립트 수정',
      }),
  });

export const useDeleteChatbotSituationScriptMutation = () =>
  useMutation({ mutationFn: deleteChatbotMessage });

export const useDeleteMultipleChatbotMessagesMutation = () =>
  useMutation({
    meta: { blocksScreen: true },
    mutationFn: ({ messageIds }: { threadId: string; messageIds: string[] }) =>
      deleteMultipleChatbotMessages({ messageIds }),
  });

export const useRetryChatMessage = () =>
  useMutation({ mutationFn: legacyMessageApi.retryChatMessage });
