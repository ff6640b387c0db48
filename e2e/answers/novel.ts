import type { Answer } from '../test';

/** A novel about the keeper of a bookshop, for `answer(page, …)`. */
export const novel = {
  id: 'night-shift',
  chatbotId: 'seoyun',
  userId: 'staff',
  title: '{nickname}님을 위한 야간 영업',
  description: '자정이 지나면 문을 여는 책방. {nickname}님 앞으로 온 책이 한 권 있다.',
  characters: ['seoyun', 'taeo'],
  viewCount: 12840,
  interestCount: 320,
  commentCount: 41,
  status: 'ONGOING',
};

export const prologue = {
  id: 'door',
  title: '문 여는 소리',
  episodeNumber: 0,
  isFree: true,
  commentCount: 998,
  viewCount: 9100,
  status: 'PUBLISHED',
};

export const firstEpisode = {
  id: 'two-keys',
  title: '{nickname}님의 두 열쇠',
  episodeNumber: 1,
  rewardIntimacyScore: 3,
  commentCount: 1204,
  viewCount: 3740,
  status: 'PUBLISHED',
};

const file = (path: string) => ({ src: `/static/${path}` });

/** A choice whose first option is sold, a script that leads on by itself, and two ways to the end. */
export const scripts: Answer<'getScriptsByEpisodeId'> = [
  {
    id: 'lamp',
    pageId: 1,
    scriptNumber: 1,
    content: '비가 그친 자정, 골목 끝 책방에 불이 켜졌다.',
    backgroundImage: file('scenes/night-bookshop.svg'),
    BGM: file('novels/bookshop.wav'),
  },
  {
    id: 'bell',
    pageId: 1,
    scriptNumber: 2,
    content: '“{nickname}님, 늦으셨네요.”',
    effects: [null, { type: 'sound', file: file('novels/doorbell.wav') }],
  },
  {
    id: 'keys',
    pageId: 2,
    scriptNumber: 1,
    content: '서윤이 계산대 위에 열쇠 두 개를 내려놓았다.',
    effects: [
      {
        type: 'selection',
        options: [
          { title: '은빛 열쇠를 집는다', jumpTo: 5 },
          { title: '녹슨 열쇠를 집는다', jumpTo: 4 },
        ],
      },
    ],
  },
  {
    id: 'rust',
    pageId: 2,
    scriptNumber: 2,
    content: '녹이 손바닥에 붉게 묻어났다.',
    effects: [{ type: 'return', returnTo: 6 }],
  },
  {
    id: 'silver',
    pageId: 3,
    scriptNumber: 1,
    content: '은빛 열쇠는 이미 따뜻했다. 누군가 오래 쥐고 있었던 것처럼.',
    effects: [{ type: 'motion', file: file('animations/dust.json') }],
  },
  {
    id: 'shelf',
    pageId: 3,
    scriptNumber: 2,
    content: '잠긴 책장이 열리고, 내 이름이 적힌 책이 한 권 나왔다.',
  },
];
