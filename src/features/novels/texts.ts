/** Texts of the novels that read the same in every language of the app. */
export const novelTexts = {
  comments: '댓글',
  free: '무료',
  prologue: '프롤로그',
  episode: '{0}화',
  cover: {
    enter: '스토리 확인하기',
    reward: '지금 스토리를 확인하면 호감도가 {0} 올라요!',
    name: {
      title: '{nickname}과\n당신의 이야기가 시작됩니다.',
      description: '{nickname}이 당신을 뭐라고 부를까요?',
    },
  },
  locked: {
    title: '호감도가 부족해요. 🥲',
    desc: '호감도를 더 쌓은 후에 다음화를 볼 수 있어요.',
    buttonTitle: '호감도 쌓으러가기!',
  },
  choice: {
    title: '선택지 구매하기',
    desc: '{0}잼을 소모합니다.\n구매하시겠습니까?',
    buttonTitle: '구매하기',
  },
  chat: {
    title: '대화하러 가기',
    buttonTitle: '대화하러 가기',
    cancelButtonTitle: '이어보기',
  },
  ending: {
    title: '{nickname}님과 {character}의\n다음 스토리가 궁금하다면?',
    notify: '다음 화 알림신청 받기',
  },
  page: {
    banner: '공지',
    chat: '채팅하기',
    otherNovels: '작가의 다른 작품',
    tabs: { introduction: '작품 소개', episodes: '에피소드' },
    views: '조회수',
    interests: '관심',
  },
  interest: {
    label: '관심 작품',
    added: '관심 작품으로 등록되었습니다.',
    removed: '관심 작품에서 제거되었습니다.',
  },
  episodes: {
    order: { asc: '회차순', desc: '최신순' },
    draft: '초안',
    hint: '힌트',
    locked: '해당 키워드 발견시 잠금 해제',
  },
  hidden: {
    title: '의 히든 스토리',
    introduction: "채팅방에서 그가 '히든 키워드'를\n언급하면 히든 스토리 해금!",
    hints: '키워드 힌트',
    open: '열기',
    openAll: '힌트 모두 열기',
    chat: '채팅방 가기',
  },
  card: { heading: '소설', closeness: '소설 감상 시 호감도 증가' },
  own: {
    title: '내 소설',
    open: '내 소설 보러가기',
    start: '새 소설 연재',
    overview: '내 소설 현황',
    income: {
      title: '수익화 신청 기준',
      text: '수익화 신청은 아래 조건을 모두 만족해야 합니다.',
      rules: [
        { text: '· 소설 별 조회수 ', least: '1,500회 이상' },
        { text: '· 공개 연재 회차 ', least: '6화 이상' },
      ],
    },
    status: { ONGOING: '연재중', PENDING: '대기중', COMPLETED: '완결' },
    views: '회',
    comments: '개',
    episodes: '회차별 현황',
    latest: '회차별 현황(최근 5회차)',
    all: '전체 보기',
    columns: { title: '제목', views: '조회수', comments: '댓글수', status: '상태' },
    episodeStatus: { DRAFT: '초안', PUBLISHED: '승인', SUBMITTED: '제출', REJECTED: '반려' },
  },
};
