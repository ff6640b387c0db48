import type { Notification } from '../../src/api/notifications/contract';
import { now } from '../clock';
import { save } from '../records';
import { staticAddress } from '../staticAddress';

const HOUR = 60 * 60 * 1000;

type Seed = { hoursAgo: number } & Omit<Notification, 'id' | 'createdAt'>;

const newest: Seed[] = [
  {
    hoursAgo: 0.5,
    title: '미호가 기다리고 있어요',
    body: '어젯밤 이야기, 아직 안 끝났는데.',
    deepLink: '/chatbot/room-miho',
    chatbotId: 'miho',
  },
  {
    hoursAgo: 3.7,
    title: '새로운 캐릭터를 만나 보세요',
    body: '북쪽 서점의 주인 로완이 왔어요.',
    deepLink: '/social/rowan',
    imageUrl: staticAddress('portraits/rowan.svg'),
  },
  {
    hoursAgo: 9,
    title: '겨울 극장이 문을 열었어요',
    body: '새 버전에서 만나요.',
    deepLink: '/theatre/winter',
  },
  {
    hoursAgo: 23.9,
    title: '출석 보상이 도착했어요',
    body: '잼 10개를 받았어요. 내일도 만나요!',
  },
];

const weekly: Omit<Seed, 'hoursAgo'>[] = [
  { title: '이번 주 인기 캐릭터', body: '한서윤의 상담실에 사람이 많아요.', chatbotId: 'seoyun' },
  { title: '잼이 충전됐어요', body: '잼 300개를 받았어요.' },
  { title: '친구가 초대 코드를 썼어요', body: '두 사람 모두 잼 50개를 받았어요.' },
];

const earlier = Array.from({ length: 7 }, (_, week) =>
  weekly.map((each, day) => ({ ...each, hoursAgo: 24 * (week * 7 + day * 2 + 1) })),
).flat();

/** Those of the demo account: two pages, the latest three unread. */
export function plantNotifications() {
  [...newest, ...earlier].forEach(({ hoursAgo, ...notification }, age) =>
    save('notifications', {
      ...notification,
      id: `notification-${age + 1}`,
      userId: 'demo',
      createdAt: now() - hoursAgo * HOUR,
    }),
  );
}
