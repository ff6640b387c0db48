import type { ChatbotMessage } from '@/api/messages/contract';

/** The id stays the same when earlier messages of that day are loaded. */
type DayHeading = { id: string; day: number };
export type RoomRow = ChatbotMessage | DayHeading;

export const isDayHeading = (row: RoomRow): row is DayHeading => 'day' in row;

/**
 * Messages, oldest first, with a heading above each day. The oldest loaded day gets none while more
 * of its messages may follow. Stopped replies are left out.
 */
export function roomRows(messages: readonly ChatbotMessage[], hasOlder: boolean): RoomRow[] {
  const rows: RoomRow[] = [];
  let endOfDay = -Infinity;
  for (const message of messages) {
    if (message.status === 'ABORTED') continue;
    if (message.createdAt >= endOfDay) {
      endOfDay = new Date(message.createdAt).setHours(24, 0, 0, 0);
      if (rows.length > 0 || !hasOlder)
        rows.push({ id: `day-${endOfDay}`, day: message.createdAt });
    }
    rows.push(message);
  }
  return rows;
}
