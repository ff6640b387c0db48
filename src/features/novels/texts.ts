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
};
