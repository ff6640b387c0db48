import { focusManager, type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useListened } from '../cache/useListened';
import { usePages } from '../cache/usePages';
import { legacyGroupChatApi } from '../retired/legacyGroupChatApi';
import { useAuthUserId } from '../session/authState';
import { type Conversation, peoplesMessages, roomMessages, showNewest } from './conversations';
import { groupChatQueryKeys } from './queryKeys';
import type { GroupChatMessage, GroupChatSession } from './records';
import { isSending } from './sendingHook';

type Room = { threadId: string };
type Membership = { groupChatThreadId: string; participantId: string };

export const useGroupChatThread = (id: string) =>
  useQuery({
    queryKey: groupChatQueryKeys.groupChatThread(id),
    queryFn: () => legacyGroupChatApi.getGroupChatThreadById(id),
    enabled: id !== '',
  });

/** The rooms of all people, for the team. */
export const useAllGroupChatThreads = () =>
  useQuery({
    queryKey: groupChatQueryKeys.allGroupChatThreads(),
    queryFn: () => legacyGroupChatApi.findAllGroupChatThreads(),
  });

export const useGroupChatSessionsByThreadId = (threadId: string) =>
  useQuery({
    queryKey: groupChatQueryKeys.groupChatSessionsByThreadId(threadId),
    queryFn: () => legacyGroupChatApi.findAllSessionsByGroupChatThreadId(threadId),
  });

const sessionQuery = (membership: Membership) => ({
  queryKey: groupChatQueryKeys.groupChatSession(membership),
  queryFn: () => legacyGroupChatApi.findGroupChatSession(membership),
  enabled: membership.participantId !== '',
});

/** A person's session in a room; null when they are not in it. */
export const useGroupChatSession = (membership: Membership) => useQuery(sessionQuery(membership));

/** The signed-in person's session, kept current by a listener: one is enough for a whole room. */
export function useListenMyGroupChatSessionByThreadId(groupChatThreadId: string) {
  const membership = { groupChatThreadId, participantId: useAuthUserId() };
  return useListened<GroupChatSession | null>({
    ...sessionQuery(membership),
    listen: (onChange) => legacyGroupChatApi.listenGroupChatSession(membership, onChange),
  });
}

export const useGroupChatMessages = ({ threadId }: Room) => usePages(roomMessages(threadId));

export const useGroupChatUserMessages = ({ threadId }: Room) => usePages(peoplesMessages(threadId));

type NewestMessage = {
  queryKey: QueryKey;
  /** What the message belongs to. It is brought up to date by each event, and after a pause. */
  conversation: Conversation;
  get: (room: Room) => Promise<GroupChatMessage | null>;
  listen: (room: Room, onChange: (message: GroupChatMessage) => void) => () => void;
};

function useNewestMessage(room: Room, { queryKey, conversation, get, listen }: NewestMessage) {
  const client = useQueryClient();
  function refresh() {
    // What is being sent brings the others along.
    if (!isSending(client)) showNewest(client, conversation(room.threadId));
  }
  const comeBack = useEffectEvent(refresh);
  useEffect(() => focusManager.subscribe((isFocused) => isFocused && comeBack()), []);

  return useListened<GroupChatMessage | null>({
    queryKey,
    queryFn: () => get(room),
    listen: (onChange) =>
      listen(room, (message) => {
        onChange(message);
        refresh();
      }),
  });
}

export const useListenLastGroupChatThreadMessage = (room: Room) =>
  useNewestMessage(room, {
    queryKey: groupChatQueryKeys.groupChatLastMessage(room.threadId),
    conversation: roomMessages,
    get: legacyGroupChatApi.getLastGroupChatMessage,
    listen: legacyGroupChatApi.listenLastGroupChatMessage,
  });

export const useListenLastGroupChatUserMessage = (room: Room) =>
  useNewestMessage(room, {
    queryKey: groupChatQueryKeys.groupChatLastUserMessage(room.threadId),
    conversation: peoplesMessages,
    get: legacyGroupChatApi.getLastGroupChatUserMessage,
    listen: legacyGroupChatApi.listenLastGroupChatUserMessage,
  });
