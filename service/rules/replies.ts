import { randomUUID } from 'node:crypto';

import type { ChatbotMessage } from '../../src/api/messages/contract';
import { records, save } from '../records';
import { composeReply } from '../voices/composeReply';
import { isInDistress } from '../voices/distress/answerToDistress';
import { afterReply } from './afterReply';
import { closeness } from './intimacy';
import { spend } from './jam';
import { nextMoment } from './nextMoment';
import { refreshThread } from './refreshThread';

/** How characters answer. Scenarios can hold back each step. */
export type ReplySettings = {
  /** With "hold", characters go on typing until the scenario gives them their reply. */
  mode: 'auto' | 'hold';
  /** With "hold", messages stay pending until the scenario accepts them. */
  accept: 'auto' | 'hold';
  text?: string;
  delayMs: number;
};

/** A message that waits for its reply. The person pays when the reply is finished. */
type Exchange = { payer: string; price: number; question: string; answer?: string };

const defaults: ReplySettings = { mode: 'auto', accept: 'auto', delayMs: 600 };

let settings = defaults;
let exchanges: Exchange[] = [];

export function setReplies(changes: Partial<ReplySettings>) {
  settings = { ...settings, ...changes };
}

export function resetReplies() {
  settings = defaults;
  exchanges = [];
}

/** True as long as people can still stop the message. */
export const isUnderWay = ({ status, reserveMessageStatus }: ChatbotMessage): boolean =>
  status === 'PROCESSING' ||
  status === 'SELECTION-PENDING' ||
  (reserveMessageStatus === 'PENDING' && status !== 'ABORTED');

/** All messages that wait for a reply, without those that were stopped or deleted. */
function open(): Exchange[] {
  exchanges = exchanges.filter(({ question, answer }) => {
    const message = records('chatbot-messages').get(answer ?? question);
    return message && isUnderWay(message);
  });
  return exchanges;
}

/** The price of all replies that the person has asked for but not paid yet. */
export const owed = (userId: string): number =>
  open().reduce((sum, { payer, price }) => (payer === userId ? sum + price : sum), 0);

/** Accepts a message. Clients learn everything else from live events. */
export function receive(
  message: ChatbotMessage,
  terms: Pick<Exchange, 'payer' | 'price'>,
): ChatbotMessage {
  const exchange = { ...terms, question: message.id };
  exchanges.push(exchange);
  if (settings.accept === 'auto') return accept(exchange, message);
  const pending = save('chatbot-messages', { ...message, reserveMessageStatus: 'PENDING' });
  refreshThread(message.chatbotThreadId);
  return pending;
}

function accept(exchange: Exchange, message: ChatbotMessage): ChatbotMessage {
  const question = save('chatbot-messages', { ...message, reserveMessageStatus: 'SUCCESS' });
  const { chatbotThreadId, chatbotId, modelType, languageCode, threadType, intimacyLevel } =
    question;
  exchange.answer = save('chatbot-messages', {
    chatbotThreadId,
    chatbotId,
    modelType,
    languageCode,
    threadType,
    intimacyLevel,
    id: `${chatbotThreadId}_${randomUUID()}`,
    type: 'assistant',
    status: 'PROCESSING',
    message: '',
    createdAt: nextMoment(chatbotThreadId),
  }).id;
  refreshThread(chatbotThreadId);
  if (settings.mode === 'auto') setTimeout(() => finish(exchange), settings.delayMs).unref();
  return question;
}

function finish(exchange: Exchange, text = settings.text) {
  if (!open().includes(exchange)) return;
  const answer = records('chatbot-messages').get(exchange.answer ?? '');
  const thread = records('chatbot-threads').get(answer?.chatbotThreadId ?? '');
  if (!answer || !thread) return;
  const question = records('chatbot-messages').get(exchange.question);
  save('chatbot-messages', {
    ...answer,
    status: 'COMPLETED',
    message: text ?? composeReply(thread, question),
  });
  const isCared = isInDistress(thread.id);
  const closer = refreshThread(
    thread.id,
    isCared ? {} : closeness((thread.intimacyScore ?? 0) + 1, thread),
  );
  spend(exchange.payer, exchange.price, records('chatbots').get(thread.chatbotId)?.name ?? '');
  // After a scripted reply nothing else follows, so that a scenario finds only what it has asked for. And
  // people must not find their distress again later, as a memory or as a thought for sale.
  if (text == null && closer && question && !isCared) afterReply(closer, question);
}

export function acceptHeld(): boolean {
  const exchange = open().find(({ answer }) => !answer);
  const message = records('chatbot-messages').get(exchange?.question ?? '');
  if (exchange && message) accept(exchange, message);
  return exchange !== undefined;
}

export function releaseReply(text?: string): boolean {
  const exchange = open().find(({ answer }) => answer);
  if (exchange) finish(exchange, text);
  return exchange !== undefined;
}
