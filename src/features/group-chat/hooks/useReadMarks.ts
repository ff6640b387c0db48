import { useEffect, useEffectEvent } from 'react';

import { serviceTime } from '@/api/client/serviceTime';
import { useUpdateGroupChatSessionMutation } from '@/api/group-chats/mutations';
import type { GroupChatSession } from '@/api/group-chats/records';

type ReadMark = Partial<GroupChatSession>;

type ReadMarks = {
  threadId: string;
  /** The team reads without leaving a trace. */
  isDeveloperMode: boolean;
  /** What is read on this screen. */
  markAt: (now: number) => ReadMark;
};

/** Notes what the person has read when they come, when they go, and when they say so. */
export function useReadMarks({ threadId, isDeveloperMode, markAt }: ReadMarks) {
  const { mutate } = useUpdateGroupChatSessionMutation();

  function write(groupChatThreadId: string, data: ReadMark) {
    if (!isDeveloperMode) mutate({ groupChatThreadId, data });
  }
  const writeAll = useEffectEvent((id: string) => write(id, markAt(serviceTime())));
  useEffect(() => {
    writeAll(threadId);
    return () => writeAll(threadId);
  }, [threadId]);

  return { markAsRead: (data: ReadMark) => write(threadId, data) };
}
