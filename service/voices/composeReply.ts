import type { ChatbotMessage } from '../../src/api/messages/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import { wasInDistress, answerToDistress, topicsAfterDistress } from './distress/answerToDistress';
import { holds } from './fill';
import { repliesIn } from './repliesIn';
import { speakerOf } from './speakerOf';
import { topicsOf } from './topics/topicsOf';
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

/** What wears out: said again, it would show that nobody listens. Facts and comfort may come again. */
const passingTopics: Topic[] = [
  ...(['photo', 'love', 'glad', 'praise', 'mood', 'doing', 'tale', 'food', 'weather'] as const),
  ...(['work', 'laugh', 'detail', 'question', 'anything'] as const),
];

/** What a character goes on to when it has nothing new to say about the subject. */
const ownTopics: Topic[] = ['anything', 'tale', 'doing'];

/** Finds actions between single asterisks. Double ones mean bold text. */
const hasAction = /(^|[^*])\*[^*]/;

/** What people tell of, rather than ask or do. */
const toldTopics: Topic[] = ['food', 'weather', 'work'];

/** Whether somebody who was comforted a moment ago goes on telling what made them sad. */
const goesOnTelling = (heard: Topic[], comfort: string[] = [], lastReply = ''): boolean =>
  (!heard[0] || toldTopics.includes(heard[0])) && comfort.some((line) => holds(lastReply, line));

/**
 * Writes the reply of a character. What the message is about chooses the lines: something of the
 * character's own story, or else a topic. Of these it says what it has not said lately, beginning
 * with the line that the length of the chat points to. So tests can predict every reply.
 */
export function composeReply(thread: ChatbotThread, question?: ChatbotMessage): string {
  const said = question?.message ?? '';
  const replies = repliesIn(thread.id);
  const heard = topicsOf(said, Boolean(question?.photoUrls?.length));
  const plain = answerToDistress(said, heard, replies, thread.languageCode);
  if (plain) return plain;

  const { voice, next, topicsOfMore } = speakerOf(thread, said);
  const turn = replies.length;
  const isClose = (thread.fixedIntimacyLevel ?? thread.intimacyLevel ?? 1) >= CLOSE;
  const says = isClose ? { ...voice.says, love: voice.closeLove } : voice.says;
  const answerTo = (topic: Topic) => next(says[topic], turn, !passingTopics.includes(topic));

  const hush = wasInDistress(replies);
  const subjects = topicsOfMore ?? heard;
  const needsMore = goesOnTelling(subjects, says.sad, replies.at(-1)) && next(says.sad, turn);
  const topics = hush ? topicsAfterDistress(subjects) : [...subjects, ...ownTopics];
  const topic = needsMore ? 'sad' : (topics.find(answerTo) ?? 'anything');
  const isTender = hush || tenderTopics.includes(topic);
  const story =
    isTender || topic === 'life' ? undefined : voice.story?.find(([sign]) => sign.test(said))?.[1];
  const told = next(story, turn);
  const line =
    told ?? answerTo(topic) ?? next([...voice.followUps, ...says.anything], turn, true) ?? '';

  const movesFirst = turn % 2 === 1 && !isTender && !hasAction.test(line);
  const mayAsk = !told && !isTender && openTopics.includes(topic);
  const asksBack = turn % 4 >= 2 && mayAsk && line.length < SHORT && !/[?？]\s*$/.test(line);
  const action = movesFirst && next(voice.actions, turn >> 1);
  const followUp = asksBack && next(voice.followUps, turn);
  return [action && `${action} `, line, followUp && `\n\n${followUp}`].filter(Boolean).join('');
}
