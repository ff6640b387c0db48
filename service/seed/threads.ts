import type { LanguageCode } from '../../src/api/client/contract';
import { now } from '../clock';
import { save } from '../records';
import { layRoom, type Line, linesOf, timedUntil } from './lay';
import { plantLongRoom } from './longRoom';
import { rooms, type ShortRoom } from './rooms';
import { sorrelTour } from './sorrelTour';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const failure: Line = {
  type: 'system',
  message: '답장을 받지 못했어요. 잼은 쓰지 않았으니 다시 말을 걸어 주세요.',
  errorReason: 'GENERATION_FAILED',
};

/** What makes a room special beyond its talk. */
const states: Record<string, { unread?: number; pinnedAgo?: number; ending?: Line[] }> = {
  'room-miho': { pinnedAgo: 2 * DAY },
  'room-dohyun': { unread: 3 },
  'room-xiaoman': { unread: 1 },
  'room-bel': { ending: [failure] },
  'wanqing-xiaoman': { unread: 1 },
  'wanqing-qinglan': { pinnedAgo: 2 * DAY },
  'skye-bram': { unread: 1 },
  'skye-vex': { pinnedAgo: 2 * DAY },
  'ao-haruka': { unread: 1 },
};

/** The rooms of one person, as many as there are talks. */
export function plantRooms(userId: string, languageCode: LanguageCode, rooms: ShortRoom[]) {
  for (const { talk, minutesAgo, score, ...room } of rooms) {
    const { unread = 0, pinnedAgo, ending = [] } = states[room.id] ?? {};
    const lines = timedUntil(now() - minutesAgo * MINUTE, [...linesOf(talk), ...ending]);
    const read = lines.at(-1 - unread)?.createdAt;
    layRoom(
      {
        languageCode,
        ...room,
        userId,
        ...(pinnedAgo && { pinnedAt: now() - pinnedAgo }),
        ...(unread && { lastReadAt: read }),
      },
      lines,
      score,
    );
  }
}

/** The rooms of the demo account, one in each state that a room can be in. */
export function plantThreads() {
  plantLongRoom();
  plantRooms('demo', 'ko', rooms);
  layRoom(
    {
      id: 'room-sorrel',
      chatbotId: 'sorrel',
      userId: 'demo',
      threadSettings: { modeId: 'STANDARD' },
    },
    timedUntil(now() - 80 * MINUTE, sorrelTour),
    24,
  );
  // A room that was opened and left at once, without messages or a chat mode.
  save('chatbot-threads', {
    id: 'room-rowan',
    userId: 'demo',
    chatbotId: 'rowan',
    type: 'STORY',
    messageCount: 0,
    lastReadAt: now() - DAY,
    languageCode: 'ko',
  });
}
