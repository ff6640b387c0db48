import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, waitFor } from '@testing-library/react-native';

import { deviceStorage } from '@/platform/deviceStorage';
import { renderWithCache } from '@/testing/renderWithCache';
import { useComposer, useComposerText } from './useComposer';
import { useThreadTypingMessage } from './useThreadTypingMessage';

const keysOf = async (room: string) =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.endsWith(`-${room}`));

test('nothing stays on the phone of a room that people leave without a text', async () => {
  const room = renderWithCache(() => useComposer('c'));
  await act(async () => room.result.current.write('Hello!'));
  await waitFor(async () =>
    expect(await deviceStorage.getItem('threadTypingMessage-c')).toBe('"Hello!"'),
  );
  room.unmount();
  await waitFor(async () => expect(await keysOf('c')).toEqual(['threadTypingMessage-c']));

  const again = renderWithCache(() => ({ composer: useComposer('c'), text: useComposerText('c') }));
  await waitFor(() => expect(again.result.current.text).toBe('Hello!'));
  await act(async () => again.result.current.composer.write(''));
  again.unmount();
  await waitFor(async () => expect(await keysOf('c')).toEqual([]));
});

test.each([
  ['{"text":"Hello!"}', '{"id":"m1"}'],
  ['[1]', '[null,7,{"id":"m1"}]'],
  ['Hello!', 'no JSON'],
])('people can write in a room although %s and %s are stored for it', async (text, outgoing) => {
  jest.spyOn(console, 'error').mockImplementation();
  await deviceStorage.setItem('threadTypingMessage-b', text);
  await deviceStorage.setItem('threadSendingMessage-b', outgoing);
  const { result } = renderWithCache(() => ({
    composer: useComposer('b'),
    text: useComposerText('b'),
    hasDraft: useThreadTypingMessage({ threadId: 'b' }),
  }));
  await waitFor(() => expect(result.current.hasDraft).toBe(false));
  await act(async () => result.current.composer.write('Hi!'));
  expect(result.current.text).toBe('Hi!');
  await waitFor(async () =>
    expect(await deviceStorage.getItem('threadTypingMessage-b')).toBe('"Hi!"'),
  );
});
