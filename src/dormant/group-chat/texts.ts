/** Texts of the group rooms that are the same in every language of the app. */
export const groupChatTexts = {
  row: {
    nothingSaid: '그룹 대화가 열렸습니다.',
  },
  members: {
    owner: '방장',
    all: '참여자 리스트',
  },
  entry: {
    title: '그룹 채팅방 입장',
    enter: '입장하기',
    chooseRole: '나의 역할 선택하기',
  },
  creation: {
    title: '그룹 채팅 만들기',
    name: '채팅방 이름',
    nameMissing: '채팅방 이름을 입력해주세요',
    nameTooLong: '채팅방 이름은 {0}자 이하여야 합니다',
    question: '그룹 채팅방 생성',
    roleQuestion: '{name} 역할로 그룹 채팅방을 생성하시겠습니까?',
    oneself: '본인',
  },
  roles: {
    title: '역할 설정',
    hint: '이 채팅방에서 각 캐릭터의 핵심적인 역할을 입력해주세요.\n예시) 손오공: OO의 남자친구, XX기업의 총수',
    placeholder: '역할을 입력하세요',
    none: '설정된 역할 없음',
    unfinished: '편집을 완료해주세요!',
    failed: '역할 설정에 실패했습니다.',
  },
  picker: {
    title: '메인 캐릭터 선택하기',
    hint: '내 캐릭터 또는 대화 중인 캐릭터 중 {0}개를 선택해주세요.',
    code: '채팅 코드',
    codeHint: '채팅 코드 입력 후 다시 선택',
  },
  message: '메시지를 입력해주세요.',
  people: '사용자 채팅',
  mayNotRename: '채팅방 이름을 변경할 권한이 없습니다.',
  invitation: {
    title: '[친구 초대하고 함께 그룹채팅하기]',
    /** Comes after the name of the room. */
    message: '에서 캐릭터 그룹 채팅 같이 해요!',
  },
  strip: {
    scene: '상황 추가',
    add: '챗봇 추가',
    roles: '역할 설정',
    members: '참여자 보기',
  },
  scene: {
    title: '상황 스크립트 입력',
    hint: '상황 스크립트를 입력해주세요.',
  },
  addCharacter: {
    title: '서브 캐릭터 추가하기',
    tooMany: '최대 {0}명의 캐릭터를 추가할 수 있습니다',
    failed: '챗봇 추가에 실패했습니다.',
  },
  line: {
    title: '캐릭터 대사 생성하기',
    intention: '대사 생성 방향성 입력',
    required: '(필수)',
    optional: '(선택)',
    hint: '원하는 방향 맞게 캐릭터의 대사를 생성합니다',
    generate: '자동으로 생성하기',
    failed: '자동 메시지 생성에 실패했습니다.',
  },
} as const;
