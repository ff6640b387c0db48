import type { ChatbotMessage } from '../../src/api/messages/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import { records, save } from '../records';
import { closeness } from '../rules/intimacy';
import { refreshThread } from '../rules/refreshThread';

export type Line = Partial<ChatbotMessage> & Pick<ChatbotMessage, 'type' | 'message'>;
export type TimedLine = Line & Pick<ChatbotMessage, 'createdAt'>;
export type SeedRoom = Partial<ChatbotThread> & Pick<ChatbotThread, 'id' | 'chatbotId' | 'userId'>;

const SECOND = 1000;

/**
 * Reads the talks of the seeds, in which one line is one message. `> ` begins a line of the person, `~ ` a
 * scene, `💭 ` a thought of the character, and `💭★ ` a thought that the person has paid for. All other
 * lines are the character's words. `★` marks a bookmark, and `¶` begins a new paragraph, also on a line of
 * its own.
 */
export function linesOf(text: string): Line[] {
  return text
    .trim()
    .split(/\n(?!¶)/)
    .map((line) => {
      const [, paid, innerThoughts] = line.match(/^💭(★?) (.+)/u) ?? [];
      if (innerThoughts) {
        const isInnerThoughtsPaid = Boolean(paid);
        return { type: 'system', message: '', innerThoughts, isInnerThoughtsPaid };
      }
      const message = line
        .replace(/^[>~] /, '')
        .replaceAll('★', '')
        .replace(/\s?¶/g, '\n\n');
      const type = line.startsWith('> ')
        ? 'user'
        : line.startsWith('~ ')
          ? 'environment'
          : 'assistant';
      return { type, message, ...(line.includes('★') && { bookmarkedAt: 0 }) };
    });
}

/** People and characters need more time for longer messages. */
const pauseBefore = ({ message = '' }: Line) => (8 + Math.min(message.length, 120) * 0.7) * SECOND;

export function timedFrom(start: number, lines: Line[]): TimedLine[] {
  let time = start;
  return lines.map((line) => {
    time += Math.round(pauseBefore(line));
    return { ...line, createdAt: time };
  });
}

/** Adds times to the lines of a conversation, of which the last one has the time `end`. */
export function timedUntil(end: number, lines: Line[]): TimedLine[] {
  const last = timedFrom(0, lines).at(-1)?.createdAt ?? 0;
  return timedFrom(end - last, lines);
}

/** Saves a room with its messages, as if somebody had used it for a long time. */
export function layRoom(room: SeedRoom, lines: TimedLine[], score = lines.length / 2) {
  const { id, chatbotId, userId, multiProfileId, threadSettings } = room;
  const character = records('chatbots').get(chatbotId);
  const newest = lines.at(-1)?.createdAt ?? 0;
  save('chatbot-threads', {
    type: 'STORY',
    languageCode: 'ko',
    lastReadAt: newest + SECOND,
    ...closeness(Math.floor(score)),
    ...room,
  });
  lines.forEach((line, index) => {
    const { bookmarkedAt, type } = line;
    const spoken = type === 'user' || type === 'assistant';
    save('chatbot-messages', {
      id: `${id}_${String(index + 1).padStart(4, '0')}`,
      chatbotThreadId: id,
      chatbotId,
      status: 'COMPLETED',
      ...(spoken && { modelType: threadSettings?.modeId ?? 'LITE' }),
      ...(type === 'user' && { reserveMessageStatus: 'SUCCESS', multiProfileId }),
      languageCode: character?.languageCode ?? 'ko',
      ...line,
      ...(line.innerThoughts && { message: `${character?.name} …` }),
      ...(bookmarkedAt === 0 && {
        bookmarkedAt: line.createdAt + 30 * SECOND,
        likedBy: type === 'user' ? ['assistant'] : [userId],
      }),
    });
  });
  refreshThread(id);
}
