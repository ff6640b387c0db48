import { act, waitFor } from '@testing-library/react-native';

import { renderWithCache } from '../cache/renderWithCache';
import { useCreateThreadTypingMessage } from './mutations';
import { useComposer, useComposerText } from './useComposer';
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
    return useComposerText('a');
  });
  await waitFor(() => expect(room.result.current).toBe('Hello!'));
});
