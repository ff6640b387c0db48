import { type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { useCursorPages } from '../cache/useCursorPages';
import { useListened } from '../cache/useListened';
import { legacyGroupChatApi } from '../retired/legacyGroupChatApi';
import { useAuthUserId } from '../session/authState';
import type { GroupChatMessage, GroupChatSession, GroupChatThread } from './records';

type Room = { threadId: string };
type Membership = { groupChatThreadId: string; participantId: string };

export const useGroupChatThread = (id: string) =>
  useQuery<GroupChatThread | null>({
    queryKey: queryKeys.groupChatThread(id),
    queryFn: () => legacyGroupChatApi.getGroupChatThreadById(id),
    enabled: id !== '',
  });

/** The rooms of all people, for the team. */
export const useAllGroupChatThreads = () =>
  useQuery<GroupChatThread[]>({
    queryKey: queryKeys.allGroupChatThreads(),
    queryFn: () => legacyGroupChatApi.findAllGroupChatThreads(),
  });

export const useGroupChatSessionsByThreadId = (threadId: string) =>
  useQuery<GroupChatSession[]>({
    queryKey: queryKeys.groupChatSessionsByThreadId(threadId),
    queryFn: () => legacyGroupChatApi.findAllSessionsByGroupChatThreadId(threadId),
  });

const sessionQuery = (membership: Membership) => ({
  queryKey: queryKeys.groupChatSession(membership),
  queryFn: (): Promise<GroupChatSession | null> =>
    legacyGroupChatApi.findGroupChatSession(membership),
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

type PageRequest = Room & { cursor: unknown; limitSize: number };
type MessagePage = { messages: GroupChatMessage[]; last?: unknown };

const useMessagePages = (
  { threadId }: Room,
  queryKey: QueryKey,
  getPage: (request: PageRequest) => Promise<MessagePage>,
) =>
  useCursorPages<GroupChatMessage>({
    queryKey,
    async fetchPage(cursor) {
      const { messages, last } = await getPage({ threadId, cursor, limitSize: 30 });
      return { items: messages, last };
    },
  });

export const useGroupChatMessages = (room: Room) =>
  useMessagePages(
    room,
    queryKeys.groupChatMessages(room),
    legacyGroupChatApi.getGroupChatMessagesByThreadId,
  );

/** What the people of a room write to each other, without the characters. */
export const useGroupChatUserMessages = (room: Room) =>
  useMessagePages(
    room,
    queryKeys.groupChatUserMessages(room),
    legacyGroupChatApi.getGroupChatUserMessagesByThreadId,
  );

type NewestMessage = {
  queryKey: QueryKey;
  /** The list that the message belongs to. It is loaded again with each event. */
  listKey: QueryKey;
  get: (room: Room) => Promise<GroupChatMessage | null>;
  listen: (room: Room, onChange: (message: GroupChatMessage) => void) => () => void;
};

function useNewestMessage(room: Room, { queryKey, listKey, get, listen }: NewestMessage) {
  const client = useQueryClient();
  return useListened<GroupChatMessage | null>({
    queryKey,
    queryFn: () => get(room),
    listen: (onChange) =>
      listen(room, (message) => {
        onChange(message);
        void client.invalidateQueries({ queryKey: listKey });
      }),
  });
}

export const useListenLastGroupChatThreadMessage = (room: Room) =>
  useNewestMessage(room, {
    queryKey: queryKeys.groupChatLastMessage(room.threadId),
    listKey: queryKeys.groupChatMessages(room),
    get: legacyGroupChatApi.getLastGroupChatMessage,
    listen: legacyGroupChatApi.listenLastGroupChatMessage,
  });

export const useListenLastGroupChatUserMessage = (room: Room) =>
  useNewestMessage(room, {
    queryKey: queryKeys.groupChatLastUserMessage(room.threadId),
    listKey: queryKeys.groupChatUserMessages(room),
    get: legacyGroupChatApi.getLastGroupChatUserMessage,
    listen: legacyGroupChatApi.listenLastGroupChatUserMessage,
  });
