import { replaceEqualDeep } from '@tanstack/react-query';

import type { ChatbotMessage } from './contract';

export type RoomMessage = ChatbotMessage & {
  /** This device has written the message, and does not know yet whether the service has it. */
  isUnconfirmed?: true;
};

/** The cached messages of a room: the newest ones, without a gap between them. */
export type CachedRoom = {
  /** Oldest first. */
  items: readonly RoomMessage[];
  state: 'loading' | 'loaded' | 'failed';
  /** Why the messages could not be loaded. */
  error?: unknown;
  hasOlder: boolean;
  isLoadingOlder: boolean;
  /** The ids of deleted messages. Without them, a late event would bring a deleted message back. */
  removedIds: readonly string[];
};

export const emptyRoom: CachedRoom = {
  items: [],
  state: 'loading',
  hasOlder: true,
  isLoadingOlder: false,
  removedIds: [],
};

/** Events and answers of the service may be out of date by this many milliseconds. */
export const SETTLING_TIME = 60_000;

/**
 * After this time, in milliseconds, a message without a reply has failed, and the app no longer
 * asks for the reply.
 */
export const LATEST_REPLY = 15 * 60_000;

/**
 * Messages have no version number, but their state only moves forward: from unfinished to done or
 * stopped. A higher number is a later state.
 */
function stageOf({ type, status, reserveMessageStatus }: ChatbotMessage): number {
  if (status === 'ABORTED') return 2;
  if (type === 'user') return reserveMessageStatus === 'SUCCESS' ? 1 : 0;
  return status === 'PROCESSING' || status === 'SELECTION-PENDING' ? 0 : 1;
}

/** True while a message waits to be accepted, or while the service writes its reply. */
export const isUnderWay = (message: ChatbotMessage) => stageOf(message) === 0;

/**
 * Returns the newer of two versions of a message, since events arrive late and in any order. If
 * nothing has changed, this is the known object, so its row is not rendered again.
 */
export function latest(known: RoomMessage, told: RoomMessage): RoomMessage {
  const isNewer = known.isUnconfirmed || stageOf(told) >= stageOf(known);
  return isNewer && replaceEqualDeep(known, told) !== known ? told : known;
}

const inOrder = (items: RoomMessage[]) =>
  items.sort((one, other) => one.createdAt - other.createdAt);

export const isConfirmed = ({ isUnconfirmed }: RoomMessage) => !isUnconfirmed;

export function withMessage(room: CachedRoom, message: RoomMessage): CachedRoom {
  if (room.removedIds.includes(message.id)) return room;
  const known = room.items.findLast(({ id }) => id === message.id);
  if (known && !known.isUnconfirmed) {
    const next = latest(known, message);
    if (next === known) return room;
    const items = room.items.map((each) => (each === known ? next : each));
    return { ...room, items: next.createdAt === known.createdAt ? items : inOrder(items) };
  }
  const others = room.items.filter((each) => each !== known);
  const oldest = others.find(isConfirmed);
  // The message is older than the loaded ones. Between them, others may be missing, so it only
  // shows when its own page is loaded.
  const isBeyond = room.hasOlder && oldest && message.createdAt < oldest.createdAt;
  const isShown = message.isUnconfirmed || !isBeyond;
  return { ...room, items: isShown ? inOrder([...others, message]) : others };
}

export function withChanges(
  room: CachedRoom,
  id: string,
  changes: Partial<ChatbotMessage>,
): CachedRoom {
  const items = room.items.map((each) => (each.id === id ? { ...each, ...changes } : each));
  return { ...room, items };
}

/** Removes older messages. They are loaded again for people who scroll up. */
export function withNewest(room: CachedRoom, count: number): CachedRoom {
  const oldest = room.items.filter(isConfirmed).at(-count);
  const items = room.items.filter(
    (each) => !isConfirmed(each) || !oldest || each.createdAt >= oldest.createdAt,
  );
  return items.length === room.items.length ? room : { ...room, items, hasOlder: true };
}

/**
 * Removes a message that this device has written and the service doesn't have. It may still arrive
 * there.
 */
export function withoutUnconfirmed(room: CachedRoom, id: string): CachedRoom {
  const items = room.items.filter((each) => each.id !== id || !each.isUnconfirmed);
  return items.length === room.items.length ? room : { ...room, items };
}

export function withoutMessage(room: CachedRoom, id: string): CachedRoom {
  return {
    ...room,
    items: room.items.filter((each) => each.id !== id),
    removedIds: [...room.removedIds.filter((each) => each !== id), id],
  };
}

export type MessageRange = {
  /** Newest first, without a gap. */
  items: readonly ChatbotMessage[];
  /**
   * Whether the range includes the newest message. `reachesStart` is the same for the oldest one.
   */
  reachesEnd: boolean;
  reachesStart: boolean;
};

/**
 * Puts fetched messages into the room. `asked` is the room as it was at the time of the request.
 * Everything that has changed since then came as an event, so it is newer than the answer.
 */
export function withRange(
  room: CachedRoom,
  asked: CachedRoom,
  range: MessageRange,
  now: number,
): CachedRoom {
  const answered = new Map(
    range.items.filter(({ id }) => !room.removedIds.includes(id)).map((each) => [each.id, each]),
  );
  const before = new Set(asked.items);
  const newest = range.reachesEnd ? Infinity : (range.items[0]?.createdAt ?? 0);
  const oldest = range.reachesStart ? -Infinity : (range.items.at(-1)?.createdAt ?? Infinity);
  const isFirst = room.state !== 'loaded';

  const kept = room.items.flatMap((each) => {
    const answer = answered.get(each.id);
    answered.delete(each.id);
    if (answer) {
      // If the answer contains a message of this device, the service has it, even if the question
      // was older than the message.
      const isAnswerNewer = before.has(each) || each.isUnconfirmed;
      return [isAnswerNewer ? latest(each, answer) : latest(answer, each)];
    }
    if (each.isUnconfirmed) return [each];
    // Before the first page, there are only messages from events. Between the older ones, others
    // may be missing.
    if (isFirst && each.createdAt < oldest) return [];
    if (!before.has(each)) return [each];
    const isMissing = each.createdAt > oldest && each.createdAt < newest;
    return isMissing && each.createdAt < now - SETTLING_TIME ? [] : [each];
  });
  return {
    ...room,
    items: inOrder([...kept, ...answered.values()]),
    state: 'loaded',
    hasOlder: !range.reachesStart && (isFirst || room.hasOlder),
  };
}
