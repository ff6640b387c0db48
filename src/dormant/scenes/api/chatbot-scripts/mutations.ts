/*
 * Applies, creates, edits and deletes chatbot scripts through the legacy API. Creating and
 * deleting name the chatbot's lists for a refresh, while an edit names only the entry of that one
 * script.
 */
import { mutationHook } from '@/api/cache/mutationHook';
import type { ChatbotScript } from '@/api/chatbot-scripts/records';
import { legacyChatbotScriptApi } from '@/api/retired/legacyChatbotScriptApi';

import { chatbotScriptQueryKeys } from './queryKeys';

type Address = { chatbotId: string; scriptId: string };
type Words = Pick<ChatbotScript, 'content' | 'summary' | 'hashtagNames'>;

export const useApplyChatbotScriptMutation = mutationHook(
  (script: Address & { threadId: string }) => legacyChatbotScriptApi.applyChatbotScript(script),
);

/**
 * The key `{ chatbotId }` also matches an entry stored under `{ chatbotId, sortBy: 'createdAt' }`,
 * because key objects are matched by the fields they give.
 */
export const useCreateChatbotScriptMutation = mutationHook(
  (script: Omit<ChatbotScript, 'id'>) => legacyChatbotScriptApi.createChatbotScript(script),
  ({ chatbotId }) => [chatbotScriptQueryKeys.lists({ chatbotId })],
);

/**
 * `useChatbotScript` does not go stale with time, so this key is what gets an edited script
 * fetched again.
 */
export const useUpdateChatbotScriptMutation = mutationHook(
  (script: Address & Words) => legacyChatbotScriptApi.updateChatbotScript(script),
  ({ chatbotId, scriptId }) => [chatbotScriptQueryKeys.detail({ chatbotId, scriptId })],
);

export const useDeleteChatbotScriptMutation = mutationHook(
  (script: Address) => legacyChatbotScriptApi.deleteChatbotScript(script),
  ({ chatbotId }) => [chatbotScriptQueryKeys.lists({ chatbotId })],
  { failure: 'ui.delete_failed', blocksScreen: true },
);
