/** Texts of the room that read the same in every language of the app. */
export const roomTexts = {
  message: '메시지를 입력해주세요.',
  people: '사용자 채팅',
  mayNotRename: '채팅방 이름을 변경할 권한이 없습니다.',
  invitation: {
    title: '[친구 초대하고 함께 그룹채팅하기]',
    /** Follows the name of the room. */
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
    tooMany: (most: number) => `최대 ${most}명의 캐릭터를 추가할 수 있습니다`,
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
};
