import { act, renderHook } from '@testing-library/react-native';

import { useOutgoing } from './useOutgoing';

test('a refused text comes back in front of what was typed since', async () => {
  let refuse = () => {};
  const post = jest.fn(
    () => new Promise<void>((_, reject) => (refuse = () => reject(new Error('refused')))),
  );
  const { result } = renderHook(() => useOutgoing(post));
  act(() => result.current.write('first'));
  let outcome: Promise<unknown> = Promise.resolve();
  act(() => void (outcome = result.current.send().catch((error: Error) => error.message)));
  expect(result.current).toMatchObject({ text: '', canSend: false });

  act(() => result.current.write('second'));
  await act(async () => refuse());
  expect(await outcome).toBe('refused');
  expect(post).toHaveBeenCalledWith('first');
  expect(result.current).toMatchObject({ text: 'first\nsecond', canSend: true });
});
