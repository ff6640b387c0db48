import { replaceEqualDeep } from '@tanstack/react-query';

import type { ChatbotMessage } from './contract';

export type RoomMessage = ChatbotMessage & {
  /** Written on this device; the service has not been heard of it yet. */
  isUnconfirmed?: true;
};

/** What is cached of a room: an unbroken run of its messages, up to the newest. */
export type CachedRoom = {
  /** Oldest first, each once. */
  items: readonly RoomMessage[];
  state: 'loading' | 'loaded' | 'failed';
  hasOlder: boolean;
  isLoadingOlder: boolean;
  /** A late event must not bring back what was deleted. */
  removedIds: readonly string[];
};

export const emptyRoom: CachedRoom = {
  items: [],
  state: 'loading',
  hasOlder: true,
  isLoadingOlder: false,
  removedIds: [],
};

/** By so much, events and answers of the service may lag behind one another. */
export const SETTLING_TIME = 60_000;

/** Records carry no version, but each only ever moves on: from under way to done, or to stopped. */
function stageOf({ type, status, reserveMessageStatus }: ChatbotMessage): number {
  if (status === 'ABORTED') return 2;
  if (type === 'user') return reserveMessageStatus === 'SUCCESS' ? 1 : 0;
  return status === 'PROCESSING' || status === 'SELECTION-PENDING' ? 0 : 1;
}

/** Whether more is to come: the message is not taken yet, or its answer is being written. */
export const isUnderWay = (message: ChatbotMessage) => stageOf(message) === 0;

/**
 * Of two states of one message the newer; events may come late and in any order. What has not changed
 * stays the same object, and its row is not drawn anew.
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
  // Older than what is loaded: it comes with its page, and would stand before a gap until then.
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

/** Takes back what this device wrote and the service does not have. It may still turn up there. */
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
  /** Nothing newer than these, nothing older. */
  reachesEnd: boolean;
  reachesStart: boolean;
};

/**
 * Lays what the service answered over the room. `asked` is the room as it was when the question went
 * out: whatever changed since came live, and is newer than the answer.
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
    if (answer) return [before.has(each) ? latest(each, answer) : latest(answer, each)];
    if (each.isUnconfirmed) return [each];
    // Before the first page only events came: what is older than the page may have gaps between.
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
