import type { ChatbotMessage } from '../../src/api/messages/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import type { User } from '../../src/api/users/contract';
import { records } from '../records';
import { notFound } from '../requests/Refusal';

/** Records of other people are answered with "not found", as if they did not exist. */
export function ownThread(caller: User, id: string | undefined): ChatbotThread {
  const thread = records('chatbot-threads').get(id ?? '');
  if (thread?.userId !== caller.id) throw notFound();
  return thread;
}

export function ownMessage(caller: User, id: string): ChatbotMessage {
  const message = records('chatbot-messages').get(id);
  if (!message) throw notFound();
  ownThread(caller, message.chatbotThreadId);
  return message;
}

export function ownPersona(caller: User, id: string) {
  const persona = records('user-multi-profiles').get(id);
  if (persona?.userId !== caller.id) throw notFound();
  return persona;
}
