/** Texts that are the same in every language of the app. */
export const runTexts = {
  history: '상황극 히스토리',
  question: '...이때 나의 선택은?',
};

export const libraryTexts = {
  title: '상황 라이브러리',
  publish: '상황 작성하고 공개하기',
  heading: '적용할 수 있는 공개 상황들',
  empty: '상황을 작성하고 첫번째로 공개해주세요!',
  /** Comes directly after the character's name. */
  emptyAfterName: '의 친구들이 공개해주신 상황으로 채팅할 수 있어요!!',
  /** Comes before the author's name. */
  by: 'by. ',
  own: '내가 작성한',
  creator: '크리에이터',
  viewer: {
    title: '상황 스크립트 보기',
    content: '본문',
    apply: '상황 스크립트 추가하기',
    applied: '상황 스크립트를 적용했습니다.',
  },
  deletion: {
    title: '정말 삭제하시겠습니까?',
    description: '올려주신 상황 스크립트를 더 이상 다른 사용자들이 즐길 수 없게 돼요.',
    cancel: '취소',
    confirm: '삭제',
  },
  report: {
    title: '신고',
    description: '신고 내용을 입력해주세요.',
    placeholder: '신고 내용',
    done: '신고가 접수되었습니다.',
  },
};
