import { retold, type ShortRoom } from './rooms';

/** The rooms of somebody who reads Japanese. */
export const japaneseRooms: ShortRoom[] = [
  ...retold('room-haruka', { id: 'ao-haruka', minutesAgo: 14, unread: 1 }),
  {
    id: 'ao-sorrel',
    chatbotId: 'sorrel',
    threadSettings: { modeId: 'STANDARD' },
    minutesAgo: 150,
    score: 24,
    talk: `
> こんにちは、はじめて来ました
*葉っぱの帽子を直して* ようこそ！ ソレルです。この家のドアなら、ぜんぶ知っています。
> 話したことは消えませんか？
消えません！ ルームにちゃんとしまってあります。好きな言葉を長押しすると、ブックマークもできますよ。
> 別の人になって話すこともできますか？
できます！ お姫さまでも、記者でも、密航者でも。★いちばん変わっていたのは「会議に出たくない木」でした。
> わたしもなりたい
*葉っぱを一枚さし出す* じゃあ、まずは帽子から。`,
  },
  ...retold('room-yuzu', { id: 'ao-yuzu' }),
];
