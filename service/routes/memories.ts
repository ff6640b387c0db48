import type { User } from '../../src/api/users/contract';
import { records, remove, save } from '../records';
import { fieldsOf, isTextUpTo } from '../requests/fieldsOf';
import type { Handlers } from '../requests/handlers';
import { numberIn } from '../requests/numberIn';
import { notFound } from '../requests/Refusal';
import { refuseRestrictedMinor } from '../rules/minorMode';
import { ownThread } from '../rules/owned';

const done = { success: true };

const MEMORY_LENGTH = 500;
const SUMMARY_LENGTH = 1000;

function ownMemory(caller: User, id: string) {
  const memory = records('chatbot-thread-memories').get(id);
  if (!memory) throw notFound();
  ownThread(caller, memory.chatbotThreadId);
  return memory;
}

export const memoryRoutes = {
  'GET /chatbot-thread-memories': ({ query, caller }) => {
    const { id } = ownThread(caller, query.chatbotThreadId);
    const from = numberIn(query.from, 0);
    const memories = [...records('chatbot-thread-memories').values()]
      .filter(({ chatbotThreadId }) => chatbotThreadId === id)
      .sort((one, other) => other.createdAt - one.createdAt);
    return {
      items: memories.slice(from, from + numberIn(query.limitSize, 30)),
      total: memories.length,
    };
  },
  'GET /chatbot-thread-memories/:id': ({ params, caller }) => ownMemory(caller, params.id),
  'PUT /chatbot-thread-memories/:id': ({ params, body, caller }) => {
    const memory = ownMemory(caller, params.id);
    refuseRestrictedMinor(caller);
    const longest = memory.type === 'SUMMARIZED' ? SUMMARY_LENGTH : MEMORY_LENGTH;
    const checks = { summary: isTextUpTo(longest) };
    const { summary } = fieldsOf<{ summary: string }>(body, checks, ['summary']);
    save('chatbot-thread-memories', { ...memory, summary });
    return done;
  },
  'DELETE /chatbot-thread-memories/:id': ({ params, caller }) => {
    remove('chatbot-thread-memories', ownMemory(caller, params.id).id);
    return done;
  },
} satisfies Handlers;
