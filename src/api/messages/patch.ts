import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { patchRecord, removeRecord, type Undo } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import {
  emptyRoom,
  latest,
  type CachedRoom,
  type RoomMessage,
  withChanges,
  withMessage,
  withoutMessage,
} from './cachedRoom';
import type { ChatbotMessage, ChatbotMessageUpdate } from './contract';
import type { MessageAddress } from './requests';

/** Other places where a message is cached: by itself, and in lists such as the bookmarks. */
const copiesOf = ({ threadId, messageId }: MessageAddress): QueryKey[] => [
  queryKeys.chatbotMessageById({ threadId, messageId }),
  ['chatbotThreadBookmark'],
  ['innerThoughtsByThreadId'],
  ['chatbotMessages', threadId, 'asc'],
  ['chatbotMessages', threadId, 'desc'],
  queryKeys.searchChatbotThreadMessage(threadId),
];

export function readRoom(cache: QueryClient, threadId: string): CachedRoom {
  return cache.getQueryData<CachedRoom>(queryKeys.chatbotMessages({ threadId })) ?? emptyRoom;
}

export function changeRoom(
  cache: QueryClient,
  threadId: string,
  change: (room: CachedRoom) => CachedRoom,
) {
  const room = readRoom(cache, threadId);
  const changed = change(room);
  if (changed !== room) cache.setQueryData(queryKeys.chatbotMessages({ threadId }), changed);
}

/** Puts a new or changed message of the service into every place where it is cached. */
export function upsertMessage(cache: QueryClient, message: RoomMessage) {
  const { id: messageId, chatbotThreadId: threadId } = message;
  changeRoom(cache, threadId, (room) => withMessage(room, message));
  const [single, ...lists] = copiesOf({ threadId, messageId });
  if (single) {
    cache.setQueryData<RoomMessage>(single, (known) => known && latest(known, message));
  }
  lists.forEach((key) => patchRecord<ChatbotMessage>(cache, key, messageId, message));
}

/** Removes a deleted message from every place where it is cached. */
export function removeMessage(cache: QueryClient, { threadId, messageId }: MessageAddress) {
  changeRoom(cache, threadId, (room) => withoutMessage(room, messageId));
  copiesOf({ threadId, messageId }).forEach((key) => removeRecord(cache, key, messageId));
}

/** Changes fields of a message in every place where it is cached. */
export function changeMessage(
  cache: QueryClient,
  address: MessageAddress,
  changes: ChatbotMessageUpdate,
): Undo {
  const { threadId, messageId } = address;
  const before = readRoom(cache, threadId).items.find(({ id }) => id === messageId);
  changeRoom(cache, threadId, (room) => withChanges(room, messageId, changes));
  const undos = copiesOf(address).map((key) =>
    patchRecord<ChatbotMessage>(cache, key, messageId, changes),
  );
  return () => {
    undos.forEach((undo) => undo());
    if (!before) return;
    // Only these fields are set back: others may have changed since.
    const names = Object.keys(changes) as (keyof ChatbotMessageUpdate)[];
    const fields = Object.fromEntries(names.map((name) => [name, before[name]]));
    changeRoom(cache, threadId, (room) => withChanges(room, messageId, fields));
  };
}
