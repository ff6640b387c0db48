/*
 * Provides the hooks that change group chats: rooms, sessions, links and messages. Most of them
 * pair a service call with the cache keys that it affects and, where needed, with options for how
 * the outcome is reported. Texts that people write go through a sending hook instead, which shows
 * the line before the service has it. Scene lines and ordered character lines show nothing in
 * advance and fetch the newest messages once their request has ended.
 */
import { useMutation } from '@tanstack/react-query';

import { mutationHook } from '@/api/cache/mutationHook';
import type { MutationMeta } from '@/api/cache/mutationMeta';
import { peoplesMessages, roomMessages, showNewest } from '@/api/group-chats/conversations';
import { type LineRequest, orderLine } from '@/api/group-chats/orderLine';
import { groupChatQueryKeys } from '@/api/group-chats/queryKeys';
import type {
  GroupChatMessage,
  GroupChatSession,
  GroupChatThread,
} from '@/api/group-chats/records';
import { legacyGroupChatApi } from '@/api/retired/legacyGroupChatApi';
import { useTranslations } from '@/i18n/useTranslations';

import { sendingHook } from './sendingHook';

type OfThread = { groupChatThreadId: string };
type OfRoom = { threadId: string };
type OfMessage = OfRoom & { messageId: string };

/**
 * For requests that nobody pressed for, and for screens that report the failure in their own words.
 */
const silent: MutationMeta = { failure: null };
/**
 * Deleting a room adds a `success` text to this, and so does leaving one. The request for a link
 * passes it as it is.
 */
const covering: MutationMeta = { blocksScreen: true };

/**
 * Only the person's own list is named, since a new room has no cache entry of its own yet.
 */
export const useCreateGroupChatThread = mutationHook(
  (room: { title: string; chatbotId?: string }) => legacyGroupChatApi.createGroupChatThread(room),
  () => [groupChatQueryKeys.myGroupChatThreads()],
);

/**
 * All fields are optional, so a caller passes just those that change.
 */
type ThreadUpdate = Partial<Pick<GroupChatThread, 'title' | 'pinnedAt' | 'relationships'>>;

/**
 * A room can be cached in three places: the person's own list, the list of all rooms and its own
 * entry. A place left out here could go on showing the former title.
 */
export const useUpdateGroupChatThread = mutationHook(
  (update: OfThread & { data: ThreadUpdate }) => legacyGroupChatApi.updateGroupChatThread(update),
  ({ groupChatThreadId }) => [
    groupChatQueryKeys.myGroupChatThreads(),
    groupChatQueryKeys.allGroupChatThreads(),
    groupChatQueryKeys.groupChatThread(groupChatThreadId),
  ],
);

export const useDeleteGroupChatThread = mutationHook(
  (thread: OfThread) => legacyGroupChatApi.deleteGroupChatThread(thread),
  () => [groupChatQueryKeys.myGroupChatThreads()],
  { ...covering, success: 'delete_group_chat.success' },
);

/**
 * `chatbotId` is only for people who are not in the room yet. It is the character that they will
 * play, or "" for none.
 */
export const useEnterGroupChatThreadMutation = mutationHook(
  (entry: OfRoom & { chatbotId?: string }) => legacyGroupChatApi.enterGroupChatThread(entry),
);

/**
 * `undefined` holds the place of the function for cache keys, so that the options stay the third
 * argument.
 */
export const useLeaveGroupChatThreadMutation = mutationHook(
  (room: OfRoom) => legacyGroupChatApi.leaveGroupChatThread(room),
  undefined,
  { ...covering, success: 'ui.room_left' },
);

/** Requests the link by which others can join a room. */
export const useRequestGroupChatThreadDynamicLinkMutation = mutationHook(
  (thread: OfThread) => legacyGroupChatApi.requestGroupChatThreadDynamicLink(thread),
  undefined,
  covering,
);

/**
 * `sessionType` can only be 'chatbot' here, so this adds characters; people come in through the
 * hook for entering. The new session belongs to the room's list of sessions, whose key is named
 * below.
 */
export const useCreateGroupChatSessionMutation = mutationHook(
  (member: OfThread & { session: { chatbotId: string; sessionType: 'chatbot' } }) =>
    legacyGroupChatApi.createGroupChatSession(member),
  ({ groupChatThreadId }) => [groupChatQueryKeys.groupChatSessionsByThreadId(groupChatThreadId)],
  silent,
);

type ReadMark = Pick<
  GroupChatSession,
  'lastReadAt' | 'unreadMessageCount' | 'lastUserMessageReadAt' | 'unreadUserMessageCount'
>;

/** Stores what the signed-in person has read, in their own session. */
export const useUpdateGroupChatSessionMutation = mutationHook(
  (update: OfThread & { data: ReadMark }) => legacyGroupChatApi.updateGroupChatSession(update),
  ({ groupChatThreadId }) => [groupChatQueryKeys.groupChatSessionsByThreadId(groupChatThreadId)],
  silent,
);

export const useUpdateGroupChatSessionRelationshipMutation = mutationHook(
  (update: { sessionId: string; relationship: string }) =>
    legacyGroupChatApi.updateGroupChatSessionRelationship(update),
  ({ sessionId }) => {
    // The id of a person's session consists of the ids of the room and the person.
    const [groupChatThreadId = '', participantId = ''] = sessionId.split('_');
    // For the id 'r1_u7' the parts are 'r1' and 'u7', so this is the key of u7's session in r1.
    // Only the first two parts count, so neither id may contain an underscore. An id without one
    // leaves `participantId` empty.
    return [groupChatQueryKeys.groupChatSession({ groupChatThreadId, participantId })];
  },
);

/**
 * The text is declared separately, so it is required here whatever the record type allows.
 */
type NewMessage = OfThread &
  Pick<GroupChatMessage, 'type' | 'chatbotId' | 'photoUrls'> & { message: string };

/**
 * The third argument makes the room's own entry stale as well, once the request has ended. The
 * hook for messages among people passes none, so it updates just its conversation.
 */
export const useCreateGroupChatMessageMutation = sendingHook(
  (message: NewMessage) => legacyGroupChatApi.createGroupChatMessage(message),
  roomMessages,
  (threadId) => [groupChatQueryKeys.groupChatThread(threadId)],
);

type Line = OfThread & { message: string };

/** Writes what happens in the scene. */
export const useCreateGroupChatEnvironmentMessageMutation = () =>
  useMutation({
    mutationFn: (line: Line) => legacyGroupChatApi.createGroupChatEnvironmentMessage(line),
    // This runs after a failure too, because the line may have reached the service although its
    // answer was lost. Nothing was shown in advance, so this refresh is what brings the line into
    // the list.
    onSettled: (_answer, _error, { groupChatThreadId }, _started, { client }) =>
      showNewest(client, roomMessages(groupChatThreadId)),
  });

export const useCreateGroupChatChatbotMessageMutation = mutationHook((message: object) =>
  legacyGroupChatApi.createGroupChatChatbotMessage(message),
);

/** Sends a message that only the people of the room see. */
export const useCreateGroupChatUserMessageMutation = sendingHook(
  (line: Line) => legacyGroupChatApi.createGroupChatUserMessage(line),
  peoplesMessages,
);

/** Orders the next line of a character. It arrives as a new message. */
export function useGenerateGroupChatMessageMutation() {
  // The language is the app's own. The request type leaves it out, so callers need not pass it.
  const { appLanguage: languageCode } = useTranslations();
  return useMutation({
    // `orderLine` gets the client because a lost answer is not yet a failure: it can still find
    // that the character's line has come, and then the order succeeds.
    mutationFn: (request: Omit<LineRequest, 'languageCode'>, { client }) =>
      orderLine(client, { ...request, languageCode }),
    meta: silent,
    onSettled: (_answer, _error, { groupChatId }, _started, { client }) =>
      showNewest(client, roomMessages(groupChatId)),
  });
}

/**
 * Aborting, correcting and deleting share this. Their arguments hold more than the room's id, but
 * the key needs nothing else.
 */
const messagesOf = ({ threadId }: OfRoom) => [groupChatQueryKeys.groupChatMessages({ threadId })];

/**
 * Aborting only sets a status, so the message remains and the call is the same as for a
 * correction. Deleting has a service call of its own.
 */
export const useAbortGroupChatMessageMutation = mutationHook(
  ({ threadId, messageId }: OfMessage) =>
    legacyGroupChatApi.updateGroupChatMessage({ threadId, messageId, status: 'ABORTED' }),
  messagesOf,
);

type Correction = Pick<GroupChatMessage, 'message' | 'modified' | 'modifiedReason'>;

export const useUpdateGroupChatMessageMutation = mutationHook(
  (update: OfMessage & Correction) => legacyGroupChatApi.updateGroupChatMessage(update),
  messagesOf,
);

export const useDeleteGroupChatMessageMutation = mutationHook(
  (message: OfMessage) => legacyGroupChatApi.deleteGroupChatMessage(message),
  messagesOf,
);
