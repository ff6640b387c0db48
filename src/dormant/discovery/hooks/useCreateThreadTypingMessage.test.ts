/*
 * Checks that a text added to a room from outside is kept as a draft, shows up once the room is
 * opened, and is joined with later text.
 */
import { act, waitFor } from '@testing-library/react-native';

import { useComposer, useComposerText } from '@/api/messages/useComposer';
import { useThreadTypingMessage } from '@/api/messages/useThreadTypingMessage';
import { renderWithCache } from '@/testing/renderWithCache';

import { useCreateThreadTypingMessage } from './useCreateThreadTypingMessage';

test('a text that is put into a room from outside waits there, even if the app ends before the room opens', async () => {
  const list = renderWithCache(() => ({
    ...useCreateThreadTypingMessage(),
    hasDraft: useThreadTypingMessage({ threadId: 'a' }),
  }));
  await act(async () => list.result.current.handleChangeText({ threadId: 'a', text: 'Hello!' }));
  // The room is rendered only after the draft is reported, so its text field has to pick up a text
  // that was there before it.
  await waitFor(() => expect(list.result.current.hasDraft).toBe(true));

  const room = renderWithCache(() => {
    useComposer('a');
    return { ...useCreateThreadTypingMessage(), text: useComposerText('a') };
  });
  await waitFor(() => expect(room.result.current.text).toBe('Hello!'));

  // The second text is added while the room uses its composer, and must follow the first on a new
  // line.
  await act(async () => room.result.current.handleChangeText({ threadId: 'a', text: 'Bye!' }));
  expect(room.result.current.text).toBe('Hello!\nBye!');
});
