/*
 * Covers the steps from a subject to a finished script: create the subject, generate a script from
 * its id, then change that script. The subject must exist first, because generating needs its
 * `subjectId`. The first two steps name no query keys; the update changes the cached list before
 * the service answers.
 */
import { mutationHook } from '@/api/cache/mutationHook';
import { patchRecord } from '@/api/cache/patchRecord';
import type { ChatbotGeneratedScript } from '@/api/generated-scripts/records';
import {
  legacyChatbotGeneratedScriptApi,
  legacyChatbotScriptSubjectApi,
} from '@/api/retired/legacyChatbotGeneratedScriptApi';
import { useOptimisticMutation } from '@/dormant/shared/api/cache/useOptimisticMutation';

import { generatedScriptQueryKeys } from './queryKeys';

type NewSubject = { userId: string; chatbotId: string; scriptSubject: string };

/** Resolves with the id of the new subject. */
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

/**
 * Serves the update twice: as the lists it changes and as the lists that are stale afterwards.
 */
const listsOf = ({ chatbotId }: ScriptChange) => [
  generatedScriptQueryKeys.myChatbotGeneratedScripts({ chatbotId }),
];

/** Changes a script at once in the person's list. A failure undoes the change. */
export const useChatbotGeneratedScriptUpdate = () =>
  useOptimisticMutation({
    meta: {
      success: 'app.ChatbotGeneratedScriptScreen.toast.submit',
      blocksScreen: true,
    },
    mutationFn: (change: ScriptChange) =>
      legacyChatbotGeneratedScriptApi.updateChatbotGeneratedScript(change),
    queryKeys: listsOf,
    // Only the fields in `data` are patched. The result of `patchRecord` has to be returned, since
    // it is what undoes the change after a failure. The entry that
    // `useListenChatbotGeneratedScript` reads has another key and is not patched here.
    change: (client, { chatbotId, scriptId, data }) =>
      patchRecord<ChatbotGeneratedScript & { id: string }>(
        client,
        generatedScriptQueryKeys.myChatbotGeneratedScripts({ chatbotId }),
        scriptId,
        data,
      ),
    staleKeys: listsOf,
  });
