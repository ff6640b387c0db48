/*
 * Reads a script's subject by id and follows a generated script while it changes. The script is
 * fetched through `queryFn` and updated through `listen`, both for the same pair of ids. Each hook
 * stays idle while an id it needs for its request is empty.
 */
import { useQuery } from '@tanstack/react-query';

import { useListened } from '@/api/cache/useListened';
import type { ChatbotGeneratedScript } from '@/api/generated-scripts/records';
import {
  legacyChatbotGeneratedScriptApi,
  legacyChatbotScriptSubjectApi,
} from '@/api/retired/legacyChatbotGeneratedScriptApi';

import { generatedScriptQueryKeys } from './queryKeys';

export const useChatbotSubjectById = (subjectId: string) =>
  useQuery({
    queryKey: generatedScriptQueryKeys.chatbotSubject(subjectId),
    queryFn: () => legacyChatbotScriptSubjectApi.getChatbotScriptSubjectById(subjectId),
    enabled: subjectId !== '',
  });

type ScriptAddress = { chatbotId: string; scriptId: string; subjectId: string };

/** Keeps a script up to date while the service writes it. */
export const useListenChatbotGeneratedScript = ({
  chatbotId,
  scriptId,
  subjectId,
}: ScriptAddress) =>
  useListened<ChatbotGeneratedScript>({
    queryKey: generatedScriptQueryKeys.chatbotGeneratedScript({ chatbotId, scriptId, subjectId }),
    // `chatbotId` is part of the cache key but not of the request.
    queryFn: () =>
      legacyChatbotGeneratedScriptApi.getChatbotGeneratedScript({ scriptId, subjectId }),
    // Here `subjectId` comes before `scriptId`. Both are strings, so the type check would not
    // notice a swap.
    listen: (onChange) =>
      legacyChatbotGeneratedScriptApi.listenChatbotGeneratedScript(subjectId, scriptId, onChange),
    enabled: scriptId !== '' && subjectId !== '',
  });
