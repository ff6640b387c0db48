import { replaceEqualDeep } from '@tanstack/react-query';

import type { ChatbotMessage } from './contract';

export type RoomMessage = ChatbotMessage & {
  /** Written on this device. It is not known yet whether the service has it. */
  isUnconfirmed?: true;
};

/** The cached messages of a room: the newest ones, without a gap between them. */
export type CachedRoom = {
  /** Oldest first. */
  items: readonly RoomMessage[];
  state: 'loading' | 'loaded' | 'failed';
  hasOlder: boolean;
  isLoadingOlder: boolean;
  /** Remembered because a late event would otherwise bring a deleted message back. */
  removedIds: readonly string[];
};

export const emptyRoom: CachedRoom = {
  items: [],
  state: 'loading',
  hasOlder: true,
  isLoadingOlder: false,
  removedIds: [],
};

/** Events and answers of the service may be this much out of date. */
export const SETTLING_TIME = 60_000;

/** After this time a message without a reply has failed, and nobody asks for the reply any more. */
export const LATEST_REPLY = 15 * 60_000;

/**
 * Messages have no version number, but their state only moves forward: from unfinished to done or
 * stopped.
 */
function stageOf({ type, status, reserveMessageStatus }: ChatbotMessage): number {
  if (status === 'ABORTED') return 2;
  if (type === 'user') return reserveMessageStatus === 'SUCCESS' ? 1 : 0;
  return status === 'PROCESSING' || status === 'SELECTION-PENDING' ? 0 : 1;
}

/** True while the message waits to be accepted, or its reply is being written. */
export const isUnderWay = (message: ChatbotMessage) => stageOf(message) === 0;

/**
 * Of two versions of a message the newer one, since events arrive late and in any order. If nothing
 * changed, the known object is returned and its row is not rendered again.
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
  // Older than the loaded messages. It would stand before a gap, so it is left out until its page
  // is loaded.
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

/** Leaves out older messages. They are loaded again for who scrolls up to them. */
export function withNewest(room: CachedRoom, count: number): CachedRoom {
  const oldest = room.items.filter(isConfirmed).at(-count);
  const items = room.items.filter(
    (each) => !isConfirmed(each) || !oldest || each.createdAt >= oldest.createdAt,
  );
  return items.length === room.items.length ? room : { ...room, items, hasOlder: true };
}

/**
 * Removes a message that was written here and that the service does not have. It may still arrive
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
  /** Whether these include the newest message, and the oldest. */
  reachesEnd: boolean;
  reachesStart: boolean;
};

/**
 * Puts fetched messages into the room. `asked` is the room as it was when the request was sent:
 * what changed since then came as a live event and is newer than the answer.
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
      // What was written here has reached the service, also when the question was older than it.
      const isAnswerNewer = before.has(each) || each.isUnconfirmed;
      return [isAnswerNewer ? latest(each, answer) : latest(answer, each)];
    }
    if (each.isUnconfirmed) return [each];
    // Until the first page is loaded only events have come in. There may be gaps between older
    // ones.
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
