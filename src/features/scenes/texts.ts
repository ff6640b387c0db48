/** Texts that read the same in every language of the app. */
export const runTexts = {
  history: '상황극 히스토리',
  question: '...이때 나의 선택은?',
};
