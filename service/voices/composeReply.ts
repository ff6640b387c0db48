import type { ChatbotMessage } from '../../src/api/messages/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import { messagesOf } from '../records';
import { speakerOf } from './speakerOf';
import { topicsOf } from './topicsOf';
import type { Topic } from './Voice';

const CLOSE = 3;
const SHORT = 70;

/**
 * Topics after which the character may ask a question. After comfort or a good night it would not
 * fit.
 */
const openTopics: Topic[] = [
  ...(['hello', 'food', 'weather', 'work', 'laugh', 'tastes', 'dislikes', 'job'] as const),
  ...(['detail', 'question', 'anything'] as const),
];

/** What counts more than the character's own story, and goes without one of its gestures. */
const tenderTopics: Topic[] = ['night', 'sad'];

/** Finds actions between single asterisks. Double ones mean bold text. */
const hasAction = /(^|[^*])\*[^*]/;

/**
 * Writes the reply of a character. What the message is about chooses the lines: something of the
 * character's own story, or else a topic. The length of the chat so far chooses one of them. So
 * nothing is repeated in a row, and tests can predict every reply.
 */
export function composeReply(thread: ChatbotThread, question?: ChatbotMessage): string {
  const said = question?.message ?? '';
  const { voice, say, canSay } = speakerOf(thread, said);
  const topics = topicsOf(said, Boolean(question?.photoUrls?.length));
  const replies = messagesOf(thread.id).filter(({ type }) => type === 'assistant');
  // The one that is being written stands in the room already.
  const turn = replies.filter(({ status }) => status !== 'PROCESSING').length;
  const isClose = (thread.fixedIntimacyLevel ?? thread.intimacyLevel ?? 1) >= CLOSE;

  const says = isClose ? { ...voice.says, love: voice.closeLove } : voice.says;
  const topic = topics.find((each) => canSay(says[each])) ?? 'anything';
  const isTender = tenderTopics.includes(topic);
  const told = isTender ? undefined : voice.story?.find(([sign]) => sign.test(said))?.[1];
  const line = say(told ?? says[topic] ?? says.anything, turn);

  const movesFirst = turn % 2 === 1 && !isTender && !hasAction.test(line);
  const mayAsk = !told && openTopics.includes(topic);
  const asksBack = turn % 4 >= 2 && mayAsk && line.length < SHORT && !/[?？]\s*$/.test(line);
  return [
    movesFirst && `${say(voice.actions, turn >> 1)} `,
    line,
    asksBack && `\n\n${say(voice.followUps, turn)}`,
  ]
    .filter(Boolean)
    .join('');
}
