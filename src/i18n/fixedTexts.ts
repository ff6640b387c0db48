/**
 * Texts that read the same in every language of the app, grouped by the feature that shows them.
 * Everything else belongs into `tables/`.
 */
export const fixedTexts = {
  names: {
    /** Stands for a person without a nickname in texts that creators wrote. */
    nickname: '유저',
    /** Stands for a character without a name. */
    characterName: '캐릭터',
  },
  chatList: {
    testInExistingRoom: '기존 채팅방에서 테스트할까요?',
  },
} as const;
