import { save } from '../records';
import { plant } from '../seed/plant';
import { composeReply } from './composeReply';

beforeEach(() => plant('demo'));

test.each([['geumdo', '메밀묵이요', '메밀묵! 금은 못 먹고']])(
  '%s knows what its greeting asked, and hears the answer',
  (chatbotId, answer, told) => {
    const room = { id: 'first-room', chatbotId, userId: 'newcomer' };
    const line = { chatbotThreadId: room.id, chatbotId, createdAt: 1 };
    save('chatbot-messages', { ...line, id: 'greeting', type: 'assistant' });
    const reply = composeReply(room, { ...line, id: 'answer', type: 'user', message: answer });
    expect(reply).toContain(told);
  },
);
