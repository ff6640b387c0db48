/*
 * Tests how a room's list of lines stays current when lines arrive, are sent or are ordered. A
 * fake service keeps the lines newest first and counts the page requests. The tests change its
 * lines, then trigger an update and compare the texts on show. A change of `room.lines` alone does
 * not reach the list, so each test also needs an event, a return to the app or a finished request.
 */
import { focusManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';

import { ApiError } from '@/api/client/ApiError';
import { orderLine } from '@/api/group-chats/orderLine';
import type { GroupChatMessage } from '@/api/group-chats/records';
import { answerWith } from '@/api/retired/retired';
import { renderWithCache } from '@/testing/renderWithCache';
import { useCreateGroupChatMessageMutation } from './mutations';
import { useGroupChatMessages, useListenLastGroupChatThreadMessage } from './queries';

const line = (id: string): GroupChatMessage => ({ id, type: 'user', message: id, createdAt: 0 });

/** Opens a room with these lines. A page has three of them. */
function openRoom(...ids: string[]) {
  // `tell` does nothing until the hook starts to listen. From then on it is the hook's own
  // callback, by which a test announces a line.
  const room = { lines: ids.map(line), asked: 0, tell: (_newest: GroupChatMessage) => {} };
  answerWith('getGroupChatMessagesByThreadId', async ({ cursor }: { cursor: number | null }) => {
    room.asked += 1;
    // The cursor is the index after the last delivered line. With five lines, the first page
    // covers 0 to 3 and gives 3 as `last`. The second ends at 6, holds the remaining two and gives
    // undefined, since 6 is not below 5.
    const end = (cursor ?? 0) + 3;
    const messages = room.lines.slice(end - 3, end);
    return { messages, last: end < room.lines.length ? end : undefined };
  });
  answerWith('listenLastGroupChatMessage', (_room: object, tell: typeof room.tell) => {
    room.tell = tell;
    return () => {};
  });
  // The hooks share one client, so listener, list and sender act on the same cache.
  const { client, result } = renderWithCache(() => {
    useListenLastGroupChatThreadMessage({ threadId: 'room' });
    const { mutateAsync: send } = useCreateGroupChatMessageMutation();
    return { ...useGroupChatMessages({ threadId: 'room' }), send };
  });
  const shown = () => result.current.items?.map(({ message }) => message).join(' ');
  return { room, client, result, shown };
}

test('a new line takes one request, however many pages are loaded', async () => {
  const { room, result, shown } = openRoom('e', 'd', 'c', 'b', 'a');
  await waitFor(() => expect(shown()).toBe('e d c'));
  await act(() => result.current.loadMore());
  expect(shown()).toBe('e d c b a');

  room.asked = 0;
  room.lines.unshift(line('f'));
  await act(async () => room.tell(line('f')));
  await waitFor(() => expect(shown()).toBe('f e d c b a'));
  // Two pages were loaded, so fetching the list again page by page would take more than one
  // request.
  expect(room.asked).toBe(1);

  // Lines from the time in which the app was away also take one request.
  room.lines.unshift(line('g'));
  // The focus manager reports changes, so the app has to lose the focus before it can regain it.
  await act(async () => {
    focusManager.setFocused(false);
    focusManager.setFocused(true);
  });
  await waitFor(() => expect(shown()).toBe('g f e d c b a'));
  expect(room.asked).toBe(2);
});

test('a person’s own line stays visible until the service has it, whatever others write meanwhile', async () => {
  const { room, result, shown } = openRoom('b', 'a');
  await waitFor(() => expect(shown()).toBe('b a'));
  // The request stays open until the test calls `accept`, which keeps the line on its way for as
  // long as needed.
  let accept = () => {};
  answerWith('createGroupChatMessage', () => new Promise<void>((resolve) => (accept = resolve)));

  let sent: Promise<unknown> = Promise.resolve();
  await act(async () => {
    sent = result.current.send({
      groupChatThreadId: 'room',
      message: 'mine',
      type: 'user',
      photoUrls: [],
    });
  });
  expect(shown()).toBe('mine b a');
  room.lines.unshift(line('theirs'));
  await act(async () => room.tell(line('theirs')));
  // The event came while a line was being sent, so the list was not refreshed and 'theirs' has to
  // wait.
  expect(shown()).toBe('mine b a');

  room.lines.unshift(line('mine'));
  await act(async () => {
    accept();
    await sent;
  });
  await waitFor(() => expect(shown()).toBe('mine theirs b a'));
});

test('if the answer to an order is lost, the order succeeds if the character’s line has come', async () => {
  const { room, client, shown } = openRoom('a');
  await waitFor(() => expect(shown()).toBe('a'));
  const wish = {
    groupChatId: 'room',
    chatbotId: 'miho',
    intention: '',
    languageCode: 'ko',
  } as const;
  const order = () =>
    orderLine(client, wish).then(
      () => 'ordered',
      () => 'failed',
    );
  // No line of the character has come, so this lost answer counts as a failure.
  answerWith('generateGroupChatMessage', () => Promise.reject(new Error('offline')));
  expect(await act(order)).toBe('failed');

  const failAfterLine = (id: string, error: Error) =>
    answerWith('generateGroupChatMessage', () => {
      // `line` makes a user's line, so type and character are replaced to make it one by 'miho'.
      room.lines.unshift({ ...line(id), type: 'assistant', chatbotId: 'miho' });
      return Promise.reject(error);
    });
  failAfterLine('hers', new Error('offline'));
  expect(await act(order)).toBe('ordered');
  expect(shown()).toBe('hers a');

  // This line was ordered on another phone.
  failAfterLine('another', new ApiError('NOT_ENOUGH_JAM', 402));
  // An ApiError is an answer, not a lost one: the service refused the order, so the new line can't
  // be its result.
  expect(await act(order)).toBe('failed');
});
