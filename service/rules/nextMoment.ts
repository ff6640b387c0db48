import { now } from '../clock';
import { messagesOf } from '../records';

/** The time of a room's next message: rooms are read by time, so no two may share one. */
export const nextMoment = (threadId: string): number =>
  Math.max(now(), (messagesOf(threadId).at(-1)?.createdAt ?? 0) + 1);
