import { type QueryClient, useMutation } from '@tanstack/react-query';

import type { MutationMeta } from '../cache/mutationMeta';
import { queryKeys } from '../cache/queryKeys';
import { createContentBlock, deleteContentBlock } from './requests';

type Variables = { chatbotId: string };

function refresh(client: QueryClient, { chatbotId }: Variables) {
  void client.invalidateQueries({ queryKey: queryKeys.userBlockedChatbotById(chatbotId) });
  void client.invalidateQueries({ queryKey: queryKeys.userBlockedChatbotsAll() });
}

export const useCreateBlockedChatbotsMutation = (meta?: MutationMeta) =>
  useMutation({
    meta,
    mutationFn: ({ chatbotId }: Variables) =>
      createContentBlock({ targetType: 'Chatbot', targetId: chatbotId, reason: 'BLOCK' }),
    onSuccess: (_answer, variables, _result, { client }) => refresh(client, variables),
  });

export const useDeleteBlockedChatbotsMutation = (meta?: MutationMeta) =>
  useMutation({
    meta,
    mutationFn: ({ chatbotId }: Variables) =>
      deleteContentBlock({ targetType: 'Chatbot', targetId: chatbotId }),
    onSuccess: (_answer, variables, _result, { client }) => refresh(client, variables),
  });
