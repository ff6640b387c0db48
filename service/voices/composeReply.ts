import type { ChatbotMessage } from '../../src/api/messages/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import { messagesOf } from '../records';
import { speakerOf } from './speakerOf';
import { topicOf } from './topicOf';
import type { Topic } from './Voice';

const CLOSE = 3;
const SHORT = 70;

/** What one may ask back to; after comfort or a good night a question would spoil it. */
const openTopics: Topic[] = ['hello', 'food', 'weather', 'work', 'laugh', 'question', 'anything'];

/** Words between single asterisks; double ones are only loud. */
const hasAction = /(^|[^*])\*[^*]/;

/**
 * What a character answers. The subject of the person's words chooses the lines; the length of the
 * talk so far chooses among them, so that nothing comes twice in a row and all of it can be foretold.
 */
export function composeReply(thread: ChatbotThread, question?: ChatbotMessage): string {
  const { voice, say } = speakerOf(thread, question?.message);
  const topic = topicOf(question?.message ?? '', Boolean(question?.photoUrls?.length));
  const turn = messagesOf(thread.id).filter(({ type }) => type === 'assistant').length;
  const isClose = (thread.fixedIntimacyLevel ?? thread.intimacyLevel ?? 1) >= CLOSE;

  const lines = topic === 'love' && isClose ? voice.closeLove : voice.says[topic];
  const line = say(lines ?? voice.says.anything, turn);

  const movesFirst = turn % 2 === 1 && !hasAction.test(line);
  const asksBack =
    turn % 4 >= 2 && openTopics.includes(topic) && line.length < SHORT && !/[?？]\s*$/.test(line);
  return [
    movesFirst && `${say(voice.actions, turn >> 1)} `,
    line,
    asksBack && `\n\n${say(voice.followUps, turn)}`,
  ]
    .filter(Boolean)
    .join('');
}
