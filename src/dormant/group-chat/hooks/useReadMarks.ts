import { useEffect, useEffectEvent } from 'react';

import { serviceTime } from '@/api/client/serviceTime';
import type { GroupChatSession } from '@/api/group-chats/records';

import { useUpdateGroupChatSessionMutation } from '../api/mutations';

type ReadMark = Partial<GroupChatSession>;

type ReadMarks = {
  threadId: string;
  /** True for the team, which reads without leaving a mark. */
  isDeveloperMode: boolean;
  /** Returns the mark for everything that people read on this screen. */
  markAt: (now: number) => ReadMark;
};

/** Notes how far the person has read: when they come, when they leave, and when they ask for it. */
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
