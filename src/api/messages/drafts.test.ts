import { act, waitFor } from '@testing-library/react-native';

import { renderWithCache } from '@/testing/renderWithCache';
import { useComposer, useComposerText } from './useComposer';
import { useCreateThreadTypingMessage } from './useCreateThreadTypingMessage';
import { useThreadTypingMessage } from './useThreadTypingMessage';

test('a text that is left for a room waits there, also when the app ends before it opens', async () => {
  const list = renderWithCache(() => ({
    ...useCreateThreadTypingMessage(),
    hasDraft: useThreadTypingMessage({ threadId: 'a' }),
  }));
  await act(async () => list.result.current.handleChangeText({ threadId: 'a', text: 'Hello!' }));
  await waitFor(() => expect(list.result.current.hasDraft).toBe(true));

  const room = renderWithCache(() => {
    useComposer('a');
    return { ...useCreateThreadTypingMessage(), text: useComposerText('a') };
  });
  await waitFor(() => expect(room.result.current.text).toBe('Hello!'));

  await act(async () => room.result.current.handleChangeText({ threadId: 'a', text: 'Bye!' }));
  expect(room.result.current.text).toBe('Hello!\nBye!');
});
