import type { ChatMode } from '../../src/api/chat-modes/contract';
import { save } from '../records';
import { inEachLanguage, type Wording } from '../wording';

const modes: (Omit<ChatMode, 'description'> & { description: Wording })[] = [
  {
    id: 'STANDARD',
    title: 'Standard',
    description: {
      ko: '어떤 이야기에도 어울리는 균형 잡힌 답장',
      zh_CN: '均衡自然的回复，什么故事都合适',
      zh_Hant_TW: '均衡自然的回覆，什麼故事都適合',
      ja: 'どんな話にも合う、バランスのよい返事',
      en: 'Balanced replies that suit any story',
    },
    price: 5,
    isMainType: true,
    disabled: false,
  },
  {
    id: 'SAGA',
    title: 'Saga',
    description: {
      ko: '장면과 감정을 길게 그려 내는 소설 같은 답장',
      zh_CN: '像小说一样，细细描写场景和心情',
      zh_Hant_TW: '像小說一樣，細細描寫場景和心情',
      ja: '場面や気持ちをじっくり描く、小説のような返事',
      en: 'Long replies like those of a novel, rich in scenes and feelings',
    },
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
    description: {
      ko: '가볍고 빠른 답장, 잼이 들지 않아요',
      zh_CN: '回复轻快，不消耗果酱',
      zh_Hant_TW: '回覆輕快，不用花果醬',
      ja: '軽くて速い返事。ジャムは使いません',
      en: 'Light, quick replies that cost no jam',
    },
    price: 0,
    isMainType: false,
    disabled: false,
  },
  {
    id: '10jam',
    title: '10 Jam',
    description: {
      ko: '가장 깊이 생각하는 답장, 밤에는 조금 느려요',
      zh_CN: '思考最深入的回复，夜里会稍慢一些',
      zh_Hant_TW: '思考最深入的回覆，晚上會稍微慢一點',
      ja: 'いちばん深く考える返事。夜は少し遅くなります',
      en: 'The most thoughtful replies, a little slower at night',
    },
    price: 10,
    isMainType: false,
    disabled: false,
  },
  {
    id: 'CLASSIC',
    title: 'Classic',
    description: {
      ko: '처음 모습 그대로의 답장, 지금은 쉬는 중이에요',
      zh_CN: '最初的那种回复，目前暂停开放',
      zh_Hant_TW: '最初的那種回覆，目前暫停開放',
      ja: '最初のころのままの返事。今はお休み中です',
      en: 'Replies as they were in the beginning; taking a rest just now',
    },
    price: 3,
    isMainType: false,
    disabled: true,
  },
];

export const plantChatModes = () =>
  modes.forEach((mode) =>
    save('chat-modes', { ...mode, description: inEachLanguage(mode.description) }),
  );
