/*
 * Checks that a successful like is shown in the cache as true and is also marked for another
 * fetch.
 */
import { act } from '@testing-library/react-native';

import { answerWith } from '@/api/retired/retired';
import { renderWithCache } from '@/testing/renderWithCache';
import { useChatbotCommentLikeMutation } from './mutations';
import { chatbotCommentQueryKeys } from './queryKeys';

test('a press on the heart asks the service again whether the comment is liked, however long this takes', async () => {
  let now = 0;
  // Each reading of the clock is one millisecond later, so time passes between steps even though
  // the answer comes at once.
  jest.spyOn(Date, 'now').mockImplementation(() => (now += 1));
  answerWith('likeChatbotComment', async () => true);
  const { client, result } = renderWithCache(() => useChatbotCommentLikeMutation());
  const comment = { chatbotId: 'miho', commentId: 'hello' };
  await act(() => result.current.mutateAsync(comment));
  const like = client.getQueryState(chatbotCommentQueryKeys.chatbotCommentLikedUser(comment));
  expect(like).toMatchObject({ data: true, isInvalidated: true });
});
