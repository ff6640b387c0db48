import { act, renderHook } from '@testing-library/react-native';

import { useKeptText } from './useKeptText';

const open = async (original: string) => {
  const hook = renderHook(() => useKeptText({ original, name: 'greeting' }));
  await act(async () => {});
  return hook.result;
};

test('a half-written text is there again, unless the original was changed meanwhile', async () => {
  const [, change] = (await open('Hello')).current;
  await act(async () => change('Hello there'));
  expect((await open('Hello')).current[0]).toBe('Hello there');
  expect((await open('Good evening')).current[0]).toBe('Good evening');
});
