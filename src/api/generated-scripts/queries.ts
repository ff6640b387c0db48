import { useQuery } from '@tanstack/react-query';

import { useListened } from '../cache/useListened';
import {
  legacyChatbotGeneratedScriptApi,
  legacyChatbotScriptSubjectApi,
} from '../retired/legacyChatbotGeneratedScriptApi';
import { generatedScriptQueryKeys } from './queryKeys';

/** The line from which the service writes situations. */
export type ChatbotScriptSubject = { id: string; scriptSubject: string };

export type ChatbotGeneratedScriptStatus = 'PENDING' | 'ONGOING' | 'SUCCESS' | 'ERROR';

/** A situation that the service writes from a subject. */
export type ChatbotGeneratedScript = {
  status: ChatbotGeneratedScriptStatus;
  content: string;
  /** The person has sent it to their room. */
  sendToThread?: boolean;
};

export const useChatbotSubjectById = (subjectId: string) =>
  useQuery({
    queryKey: generatedScriptQueryKeys.chatbotSubject(subjectId),
    queryFn: () => legacyChatbotScriptSubjectApi.getChatbotScriptSubjectById(subjectId),
    enabled: subjectId !== '',
  });

type ScriptAddress = { chatbotId: string; scriptId: string; subjectId: string };

/** Follows a script while it is being written. */
export const useListenChatbotGeneratedScript = ({
  chatbotId,
  scriptId,
  subjectId,
}: ScriptAddress) =>
  useListened<ChatbotGeneratedScript>({
    queryKey: generatedScriptQueryKeys.chatbotGeneratedScript({ chatbotId, scriptId, subjectId }),
    queryFn: () =>
      legacyChatbotGeneratedScriptApi.getChatbotGeneratedScript({ scriptId, subjectId }),
    listen: (onChange) =>
      legacyChatbotGeneratedScriptApi.listenChatbotGeneratedScript(subjectId, scriptId, onChange),
    enabled: scriptId !== '' && subjectId !== '',
  });
