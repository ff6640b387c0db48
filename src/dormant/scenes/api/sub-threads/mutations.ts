/*
 * Changes sub-thread runs and their messages through the legacy API. Creating or aborting a
 * message names only the messages of that run. A choice is written into the cached messages first,
 * and afterwards the run and the lists of runs count as stale, too.
 */
import { mutationHook } from '@/api/cache/mutationHook';
import { patchRecord } from '@/api/cache/patchRecord';
import { legacySubThreadApi } from '@/api/retired/legacySubThreadApi';
import type { SubThreadMessage } from '@/api/sub-threads/records';
import { useOptimisticMutation } from '@/dormant/shared/api/cache/useOptimisticMutation';

import { subThreadQueryKeys } from './queryKeys';

type Run = { subThreadId: string };
type MessageAddress = { subThreadId: string; messageId: string };

const messagesOf = ({ subThreadId }: Run) => [
  subThreadQueryKeys.subThreadMessages({ subThreadId }),
];

/** Marks a visit. Nobody has pressed for this, so a failure is not shown. */
export const useUpdateChatbotSubThread = mutationHook(
  (change: Run & { data: { lastReadAt: Date } }) => legacySubThreadApi.updateSubThread(change),
  () => [subThreadQueryKeys.chatbotSubThreadsBy(['ONGOING'])],
  { failure: null },
);

export const useCreateSubThreadMessageMutation = mutationHook(
  (message: Run & { message: string; chatbotId: string }) =>
    legacySubThreadApi.createSubThreadMessage(message),
  messagesOf,
);

/** Sends the person's choice. It may also end the run. */
export const useUpdateSubThreadMessageMutation = () =>
  useOptimisticMutation({
    mutationFn: (choice: MessageAddress & { message: string }) =>
      legacySubThreadApi.updateSubThreadMessage(choice),
    queryKeys: messagesOf,
    // Patches the text alone. The status of the message changes only when the messages are fetched
    // again.
    change: (client, { subThreadId, messageId, message }) =>
      patchRecord<SubThreadMessage>(
        client,
        subThreadQueryKeys.subThreadMessages({ subThreadId }),
        messageId,
        { message },
      ),
    // Key arrays match from their start, so the empty array fits `['ONGOING']` as well as a list
    // of several statuses. Naming one status here would miss lists that begin with another.
    staleKeys: ({ subThreadId }) => [
      ...messagesOf({ subThreadId }),
      subThreadQueryKeys.chatbotSubThread({ subThreadId }),
      // Reaches the lists of all statuses.
      subThreadQueryKeys.chatbotSubThreadsBy([]),
    ],
  });

/**
 * Uses the same request as a choice but sends a status instead of a text. The cached message is
 * not changed beforehand.
 */
export const useAbortSubThreadMessageMutation = mutationHook(
  (address: MessageAddress) =>
    legacySubThreadApi.updateSubThreadMessage({ ...address, status: 'ABORTED' }),
  messagesOf,
);
