import { mutationHook } from '../cache/mutationHook';
import { queryKeys } from '../cache/queryKeys';
import {
  legacyChatbotGeneratedScriptApi,
  legacyChatbotScriptSubjectApi,
} from '../retired/legacyChatbotGeneratedScriptApi';
import type { ChatbotGeneratedScript } from './queries';

type NewSubject = { userId: string; chatbotId: string; scriptSubject: string };

/** Gives the id of the new subject. */
export const useChatbotScriptSubjectCreate = mutationHook((subject: NewSubject) =>
  legacyChatbotScriptSubjectApi.createChatbotScriptSubject(subject),
);

type Generation = { chatbotId: string; subjectId: string; threadId: string };

export const useChatbotScriptGenerate = mutationHook((generation: Generation) =>
  legacyChatbotGeneratedScriptApi.generateChatbotScript(generation),
);

type ScriptChange = {
  scriptId: string;
  subjectId: string;
  chatbotId: string;
  data: Partial<ChatbotGeneratedScript>;
};

export const useChatbotGeneratedScriptUpdate = mutationHook(
  (change: ScriptChange) => legacyChatbotGeneratedScriptApi.updateChatbotGeneratedScript(change),
  ({ chatbotId }) => [queryKeys.myChatbotGeneratedScripts({ chatbotId })],
  {
    failure: 'error',
    success: 'app.ChatbotGeneratedScriptScreen.toast.submit',
    blocksScreen: true,
  },
);
