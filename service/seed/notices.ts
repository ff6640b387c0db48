import type { Notice } from '../../src/api/notices/contract';
import { now } from '../clock';
import { save } from '../records';

const DAY = 24 * 60 * 60 * 1000;

type Seed = Omit<Notice, 'id' | 'createdAt'>;

const event = { categoryIds: ['event'] };
const news = { categoryIds: ['announcement'] };

const coming: Seed[] = [
  {
    title: '캐릭터가 먼저 안부를 묻는 기능을 준비하고 있어요',
    categoryIds: ['versionUpdate', 'announcement'],
    target: 'app',
    version: '3.4.0',
    versionUpdateStatus: 'upcoming',
    content:
      '며칠 동안 이야기를 나누지 않으면 캐릭터가 먼저 말을 걸어요.\n\n- 캐릭터마다 켜고 끌 수 있어요\n- 밤에는 보내지 않아요',
  },
  {
    title: '웹에서도 대화를 이어 갈 수 있게 만들고 있어요',
    categoryIds: ['versionUpdate'],
    target: 'web',
    versionUpdateStatus: 'inDevelopment',
    content: '# 어디서나 같은 대화\n휴대폰에서 하던 이야기를 컴퓨터에서 그대로 이어 갈 수 있어요.',
  },
  {
    title: '3.3.0 버전이 스토어 심사를 받고 있어요',
    categoryIds: ['versionUpdate'],
    target: 'app',
    version: '3.3.0',
    versionUpdateStatus: 'underReview',
    content: '심사가 끝나는 대로 알려 드릴게요.',
  },
];

const told: Seed[] = [
  {
    title: '3.2.0 업데이트: 기억이 더 오래가요',
    categoryIds: ['versionUpdate', 'event'],
    target: 'app',
    version: '3.2.0',
    versionUpdateStatus: 'released',
    content: [
      '# 무엇이 달라졌나요?',
      '캐릭터가 지난 대화를 더 오래, 더 정확하게 기억해요.',
      '',
      '## 기억',
      '- 하루가 끝나면 그날의 이야기를 한 편으로 정리해요',
      '- 중요한 순간은 직접 적어 둘 수 있어요',
      '',
      '## 채팅방',
      '### 글자 크기',
      '설정에서 다섯 단계 가운데 고를 수 있어요.',
      '### 테마',
      '채팅방 색을 네 가지 가운데 고를 수 있어요.',
      '',
      '업데이트 기념으로 이번 주에는 출석 보상이 두 배예요.',
    ].join('\n'),
  },
  {
    title: '서버 점검 안내 (새벽 3시 ~ 5시)',
    ...news,
    target: 'server',
    content: '점검하는 동안에는 메시지를 보낼 수 없어요.\n쓰던 글은 휴대폰에 그대로 남아 있어요.',
  },
  {
    title: '첫눈 오는 날, 캐릭터에게 편지를 써 보세요',
    ...event,
    content:
      '## 참여 방법\n- 좋아하는 캐릭터와 겨울 이야기를 나눠요\n- 마음에 남은 한마디에 책갈피를 달아요\n\n백 분께 잼 300개를 드려요.',
  },
  {
    title: '안드로이드 16에서 알림이 늦게 오는 문제를 고쳤어요',
    ...news,
    target: 'Android 16',
    content: '앱을 다시 켜면 바로 적용돼요.',
  },
  { title: '캐릭터 만들기 공모전 수상작을 소개해요', ...event, content: '홈에서 만나 보세요.' },
  {
    title: '미성년자 보호 모드를 소개해요',
    ...news,
    target: 'app',
    content: '보호자가 네 자리 비밀번호를 정하면 캐릭터 찾기와 만들기를 잠글 수 있어요.',
  },
  { title: '친구를 초대하면 둘 다 잼을 받아요', ...event, content: '초대 코드는 설정에 있어요.' },
  {
    title: '개인정보 처리방침이 바뀌어요',
    ...news,
    target: 'web',
    content: '바뀐 글은 설정에서 읽을 수 있어요.',
  },
  { title: '고객센터 휴무 안내', ...news, content: '연휴가 끝나면 차례대로 답해 드릴게요.' },
  { title: '여름밤 괴담 대회', ...event, content: '가장 오싹한 첫 장면을 뽑아요.' },
  {
    title: '신고 처리 결과를 알려 드려요',
    ...news,
    content: '지난달 신고 가운데 98%를 하루 안에 살펴봤어요.',
  },
];

/** What each older version brought, the latest first. */
const releases: readonly (readonly [version: string, change: string])[] = [
  ['3.1.2', '긴 대화를 열 때 멈추던 문제를 고쳤어요'],
  ['3.1.1', '사진이 흐리게 보이던 문제를 고쳤어요'],
  ['3.1.0', '속마음을 볼 수 있어요'],
  ['3.0.3', '로그인이 풀리던 문제를 고쳤어요'],
  ['3.0.2', '태국어 글자가 잘리던 문제를 고쳤어요'],
  ['3.0.1', '앱이 더 빨리 켜져요'],
  ['3.0.0', '새 얼굴로 돌아왔어요'],
  ['2.9.1', '알림을 눌러도 채팅방이 열리지 않던 문제를 고쳤어요'],
  ['2.9.0', '채팅방을 위에 고정할 수 있어요'],
  ['2.8.2', '배터리를 덜 써요'],
  ['2.8.1', '검색 결과가 겹치던 문제를 고쳤어요'],
  ['2.8.0', '해시태그로 캐릭터를 찾아요'],
  ['2.7.1', '프로필 사진을 다시 자를 수 있어요'],
  ['2.7.0', '페르소나를 열 개까지 만들 수 있어요'],
  ['2.6.0', '답장을 고쳐 쓸 수 있어요'],
  ['2.5.1', '잼이 늦게 들어오던 문제를 고쳤어요'],
  ['2.5.0', '친밀도가 생겼어요'],
  ['2.4.0', '메시지에 책갈피를 달 수 있어요'],
  ['2.3.1', '독일어 번역을 다듬었어요'],
  ['2.3.0', '대화를 그림으로 저장해요'],
  ['2.2.0', '채팅방을 숨길 수 있어요'],
  ['2.1.1', '키보드가 글을 가리던 문제를 고쳤어요'],
  ['2.1.0', '첫 장면을 직접 쓸 수 있어요'],
  ['2.0.0', '열네 가지 말로 만나요'],
  ['1.4.0', '캐릭터를 비공개로 둘 수 있어요'],
  ['1.3.0', '메시지를 지울 수 있어요'],
  ['1.2.0', '캐릭터에게 사진을 달아 주세요'],
  ['1.1.0', '캐릭터를 만들 수 있어요'],
  ['1.0.0', '처음 뵙겠습니다'],
];

const release = ([version, change]: (typeof releases)[number]): Seed => ({
  title: `${version} 업데이트: ${change}`,
  categoryIds: ['versionUpdate'],
  target: 'app',
  version,
  versionUpdateStatus: 'released',
  content: `## ${version}\n- ${change}\n- 작은 오류를 바로잡았어요`,
});

/** Several pages, with every category, target, stage and kind of line. */
export function plantNotices() {
  [...coming, ...told, ...releases.map(release)].forEach((notice, age) =>
    save('notices', { ...notice, id: `notice-${age + 1}`, createdAt: now() - age * 6 * DAY }),
  );
}
