import type { ChatMode } from '../../src/api/chat-modes/contract';
import { save } from '../records';

const modes: ChatMode[] = [
  {
    id: 'STANDARD',
    title: 'Standard',
    description: '어떤 이야기에도 어울리는 균형 잡힌 답장',
    price: 5,
    isMainType: true,
    disabled: false,
  },
  {
    id: 'SAGA',
    title: 'Saga',
    description: '장면과 감정을 길게 그려 내는 소설 같은 답장',
    price: 12,
    promotionPrice: 8,
    isMainType: true,
    disabled: false,
    defaultChatModeTypeId: 'saga-novel',
    defaultTypeId: 'saga-novel',
  },
  {
    id: 'LITE',
    title: 'Lite',
    description: '가볍고 빠른 답장, 잼이 들지 않아요',
    price: 0,
    isMainType: false,
    disabled: false,
  },
  {
    id: '10jam',
    title: '10 Jam',
    description: '가장 깊이 생각하는 답장, 밤에는 조금 느려요',
    price: 10,
    isMainType: false,
    disabled: false,
  },
  {
    id: 'CLASSIC',
    title: 'Classic',
    description: '처음 모습 그대로의 답장, 지금은 쉬는 중이에요',
    price: 3,
    isMainType: false,
    disabled: true,
  },
];

export const plantChatModes = () => modes.forEach((mode) => save('chat-modes', mode));
