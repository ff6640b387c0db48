import { mutationHook } from '../cache/mutationHook';
import { patchRecord } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { useOptimisticMutation } from '../cache/useOptimisticMutation';
import { legacySubThreadApi } from '../retired/legacySubThreadApi';
import type { SubThreadMessage } from './queries';

type Run = { subThreadId: string };
type MessageAddress = { subThreadId: string; messageId: string };

const messagesOf = ({ subThreadId }: Run) => [queryKeys.subThreadMessages({ subThreadId })];

/** Marks a visit. Nobody pressed for it, so a failure is not told. */
export const useUpdateChatbotSubThread = mutationHook(
  (change: Run & { data: { lastReadAt: Date } }) => legacySubThreadApi.updateSubThread(change),
  () => [queryKeys.chatbotSubThreadsBy(['ONGOING'])],
  {},
);

export const useCreateSubThreadMessageMutation = mutationHook(
  (message: Run & { message: string; chatbotId: string }) =>
    legacySubThreadApi.createSubThreadMessage(message),
  messagesOf,
);

/** The person's choice. It may also end the run. */
export const useUpdateSubThreadMessageMutation = () =>
  useOptimisticMutation({
    meta: { failure: 'error' },
    mutationFn: (choice: MessageAddress & { message: string }) =>
      legacySubThreadApi.updateSubThreadMessage(choice),
    queryKeys: messagesOf,
    change: (client, { subThreadId, messageId, message }) =>
      patchRecord<SubThreadMessage>(
        client,
        queryKeys.subThreadMessages({ subThreadId }),
        messageId,
        { message },
      ),
    staleKeys: ({ subThreadId }) => [
      ...messagesOf({ subThreadId }),
      queryKeys.chatbotSubThread({ subThreadId }),
      // The lists of all statuses.
      queryKeys.chatbotSubThreadsBy([]),
    ],
  });

export const useAbortSubThreadMessageMutation = mutationHook(
  (address: MessageAddress) =>
    legacySubThreadApi.updateSubThreadMessage({ ...address, status: 'ABORTED' }),
  messagesOf,
);
