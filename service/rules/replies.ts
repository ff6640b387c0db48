import { randomUUID } from 'node:crypto';

import type { ChatbotMessage } from '../../src/api/messages/contract';
import { records, save } from '../records';
import { composeReply } from '../voices/composeReply';
import { afterReply } from './afterReply';
import { closeness } from './intimacy';
import { spend } from './jam';
import { nextMoment } from './nextMoment';
import { refreshThread } from './refreshThread';

/** How characters answer; scenarios may hold each step back. */
export type ReplySettings = {
  mode: 'auto' | 'hold';
  accept: 'auto' | 'hold';
  text?: string;
  delayMs: number;
};

/** A person's message on its way to an answer, which is paid for when it arrives. */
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

/** A message that can still be stopped. */
export const isUnderWay = ({ status, reserveMessageStatus }: ChatbotMessage): boolean =>
  status === 'PROCESSING' ||
  status === 'SELECTION-PENDING' ||
  (reserveMessageStatus === 'PENDING' && status !== 'ABORTED');

/** Exchanges without an answer yet; what was stopped or deleted meanwhile drops out. */
function open(): Exchange[] {
  exchanges = exchanges.filter(({ question, answer }) => {
    const message = records('chatbot-messages').get(answer ?? question);
    return message && isUnderWay(message);
  });
  return exchanges;
}

/** Jam that is promised for answers under way. */
export const owed = (userId: string): number =>
  open().reduce((sum, { payer, price }) => (payer === userId ? sum + price : sum), 0);

/** Takes a person's message in; from here on the room hears of it by live events alone. */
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
    ...{ chatbotThreadId, chatbotId, modelType, languageCode, threadType, intimacyLevel },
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
  const closer = refreshThread(thread.id, closeness((thread.intimacyScore ?? 0) + 1, thread));
  spend(exchange.payer, exchange.price, records('chatbots').get(thread.chatbotId)?.name ?? '');
  // Scripted replies come alone, so that a scenario finds what it asked for.
  if (text == null && closer && question) afterReply(closer, question);
}

export function acceptHeld(): boolean {
  const exchange = open().find(({ answer }) => !answer);
  const message = records('chatbot-messages').get(exchange?.question ?? '');
  if (exchange && message) accept(exchange, message);
  return exchange !== undefined;
}

/** Finishes the oldest reply in progress. */
export function releaseReply(text?: string): boolean {
  const exchange = open().find(({ answer }) => answer);
  if (exchange) finish(exchange, text);
  return exchange !== undefined;
}
