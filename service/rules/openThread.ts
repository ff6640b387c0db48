import { randomUUID } from 'node:crypto';

import type { ChatbotThread } from '../../src/api/threads/contract';
import { now } from '../clock';
import { records, save } from '../records';
import { chatbotIn } from './chatbotIn';
import { closeness } from './intimacy';
import { nextMoment } from './nextMoment';
import { refreshThread } from './refreshThread';

type Opening = Partial<ChatbotThread> & Pick<ChatbotThread, 'userId' | 'chatbotId'>;

/**
 * Makes a room that begins with the first scene and the greeting of the character. If the character was
 * deleted in the meantime, the room is empty.
 */
export function openThread(opening: Opening): ChatbotThread {
  const known = records('chatbots').get(opening.chatbotId);
  const chatbot = known && chatbotIn(opening.languageCode, known);
  const thread = save('chatbot-threads', {
    type: 'STORY',
    lastReadAt: now(),
    ...closeness(0),
    ...opening,
    id: randomUUID(),
  });
  const persona = records('user-multi-profiles').get(thread.multiProfileId ?? '');
  const nickname = persona?.name ?? records('users').get(thread.userId)?.nickname ?? '';
  const lines = [
    ['environment', thread.situationDescription || chatbot?.initSituation],
    ['assistant', chatbot?.greetingMessage],
  ] as const;
  for (const [type, message] of lines) {
    if (!message) continue;
    save('chatbot-messages', {
      id: `${thread.id}_${randomUUID()}`,
      chatbotThreadId: thread.id,
      chatbotId: thread.chatbotId,
      type,
      status: 'COMPLETED',
      message: message.replaceAll('{nickname}', () => nickname),
      createdAt: nextMoment(thread.id),
      languageCode: chatbot?.languageCode ?? thread.languageCode,
    });
  }
  return refreshThread(thread.id) ?? thread;
}
