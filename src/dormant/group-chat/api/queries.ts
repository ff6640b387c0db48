/*
 * Reads group chats: rooms, sessions, and two conversations for each room, one of the whole room
 * and one among its people. Plain queries load data, while listeners keep the person's own session
 * and the newest message current. The newest message is also the signal for its conversation: each
 * event and each return to the app fetches the newest lines, unless a line is being sent. A screen
 * therefore needs the listening hook beside the list hook if its list is to follow new messages.
 */
import { focusManager, type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useListened } from '@/api/cache/useListened';
import { usePages } from '@/api/cache/usePages';
import {
  type Conversation,
  peoplesMessages,
  roomMessages,
  showNewest,
} from '@/api/group-chats/conversations';
import { groupChatQueryKeys } from '@/api/group-chats/queryKeys';
import type { GroupChatMessage, GroupChatSession } from '@/api/group-chats/records';
import { legacyGroupChatApi } from '@/api/retired/legacyGroupChatApi';
import { useAuthUserId } from '@/api/session/authState';

import { isSending } from './sendingHook';

type Room = { threadId: string };
type Membership = { groupChatThreadId: string; participantId: string };

/**
 * An empty id means that no room is known yet, and no request is sent for it.
 */
export const useGroupChatThread = (id: string) =>
  useQuery({
    queryKey: groupChatQueryKeys.groupChatThread(id),
    queryFn: () => legacyGroupChatApi.getGroupChatThreadById(id),
    enabled: id !== '',
  });

/** The rooms of all people. Only for the team of the service. */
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

/**
 * The plain query and the listener share this, so both use one cache entry for the same member. An
 * empty participant id keeps the query from running.
 */
const sessionQuery = (membership: Membership) => ({
  queryKey: groupChatQueryKeys.groupChatSession(membership),
  queryFn: () => legacyGroupChatApi.findGroupChatSession(membership),
  enabled: membership.participantId !== '',
});

/** A person's session in a room, or null if they are not in it. */
export const useGroupChatSession = (membership: Membership) => useQuery(sessionQuery(membership));

/**
 * The signed-in person's session, which a listener keeps up to date. One listener is enough for a
 * room.
 */
export function useListenMyGroupChatSessionByThreadId(groupChatThreadId: string) {
  // Query and listener have to get the same membership, or changes of one session would land under
  // the key of another.
  const membership = { groupChatThreadId, participantId: useAuthUserId() };
  return useListened<GroupChatSession | null>({
    ...sessionQuery(membership),
    listen: (onChange) => legacyGroupChatApi.listenGroupChatSession(membership, onChange),
  });
}

/**
 * Key and loader come from the conversation, the same one that sending and refreshing use. That is
 * why a line shown in advance appears in this list.
 */
export const useGroupChatMessages = ({ threadId }: Room) => usePages(roomMessages(threadId));

export const useGroupChatUserMessages = ({ threadId }: Room) => usePages(peoplesMessages(threadId));

/**
 * Holds all that differs between the two kinds of newest message, so that one hook can serve both.
 * `get` reads the message once, and `listen` reports later ones.
 */
type NewestMessage = {
  queryKey: QueryKey;
  /**
   * The conversation of this message. Each event updates it, and so does each return to the app.
   */
  conversation: Conversation;
  get: (room: Room) => Promise<GroupChatMessage | null>;
  listen: (room: Room, onChange: (message: GroupChatMessage) => void) => () => void;
};

function useNewestMessage(room: Room, { queryKey, conversation, get, listen }: NewestMessage) {
  const client = useQueryClient();
  function refresh() {
    // If a line is being sent, the conversation is updated after it anyway.
    if (!isSending(client)) showNewest(client, conversation(room.threadId));
  }
  // An effect event sees the room of the latest render, although the subscription below is made
  // only once. With plain `refresh` there, a return to the app would go on updating the room of
  // the first render.
  const comeBack = useEffectEvent(refresh);
  // `subscribe` returns the function that ends the subscription, and the effect hands it to React
  // as its cleanup. Losing the focus does nothing.
  useEffect(() => focusManager.subscribe((isFocused) => isFocused && comeBack()), []);

  return useListened<GroupChatMessage | null>({
    queryKey,
    queryFn: () => get(room),
    listen: (onChange) =>
      listen(room, (message) => {
        // The newest message is passed on even while a line is being sent; only the refresh of the
        // list is skipped then.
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

/**
 * This has its own key and conversation, so an event here leaves the list of the whole room alone.
 */
export const useListenLastGroupChatUserMessage = (room: Room) =>
  useNewestMessage(room, {
    queryKey: groupChatQueryKeys.groupChatLastUserMessage(room.threadId),
    conversation: peoplesMessages,
    get: legacyGroupChatApi.getLastGroupChatUserMessage,
    listen: legacyGroupChatApi.listenLastGroupChatUserMessage,
  });
