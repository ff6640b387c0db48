/*
 * Tests what happens to a text whose sending is refused, both while its field is still open and
 * after it has gone.
 */
import { act, waitFor } from '@testing-library/react-native';

import { renderWithCache } from '@/testing/renderWithCache';
import { useOutgoing } from './useOutgoing';

function openBoard() {
  // Each call of `post` replaces this, so a refusal settles the text that was sent last.
  let refuse = () => {};
  const post = jest.fn(
    () => new Promise<void>((_, reject) => (refuse = () => reject(new Error('refused')))),
  );
  return {
    post,
    refuse: async () => refuse(),
    board: renderWithCache(() => useOutgoing('board', post)),
  };
}

test('a refused text is put back before the text that was typed since', async () => {
  const { board, post, refuse } = openBoard();
  const field = board.result;
  act(() => field.current.write('first'));
  let outcome: Promise<unknown> = Promise.resolve();
  act(() => void (outcome = field.current.send().catch((error: Error) => error.message)));
  // The field is emptied as soon as the sending begins, so the next text can be typed meanwhile.
  expect(field.current).toMatchObject({ text: '', canSend: false });

  act(() => field.current.write('second'));
  await act(refuse);
  expect(await outcome).toBe('refused');
  expect(post).toHaveBeenCalledWith('first');
  expect(field.current).toMatchObject({ text: 'first\nsecond', canSend: true });
  board.unmount();
});

test('a text that is refused after the person has left waits for them, even after a restart', async () => {
  const { board, refuse } = openBoard();
  act(() => board.result.current.write('third'));
  act(() => void board.result.current.send().catch(() => {}));
  board.unmount();
  // No field is mounted when the refusal arrives, so the text must be kept outside the component.
  // The next board has the same name, 'board', and finds it there.
  await act(refuse);

  const next = openBoard().board;
  await waitFor(() => expect(next.result.current.text).toContain('third'));
});
