import { useQuery } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

import { renderWithCache } from '@/testing/renderWithCache';
import { queryKeys } from '../cache/queryKeys';
import { httpClient } from '../client/HttpClient';
import { useUpdateChatbotThreadMutation } from './mutations';
import { useVisitMarks } from './useVisitMarks';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** A visit until 2 o'clock, of which the service could not be told at once. */
async function leaveWithoutLine() {
  const sent: unknown[] = [];
  const put = jest.spyOn(httpClient, 'put').mockRejectedValueOnce(new TypeError('no answer'));
  put.mockImplementation(async ({ body }) => {
    sent.push(body);
    return { success: true };
  });
  const { client, result } = renderWithCache(() => useVisitMarks());
  client.setQueryData(queryKeys.chatbotThread('room'), { id: 'room', lastReadAt: 1 });
  const readUntil = (lastReadAt: number) =>
    act(async () => result.current({ chatbotThreadId: 'room', data: { lastReadAt } }));
  await readUntil(2);
  expect(sent).toEqual([]);
  return { client, sent, readUntil };
}

const waitForRetry = () => act(() => jest.advanceTimersByTimeAsync(60_000));

test('up to where a room was read is told again after a failure', async () => {
  const { sent } = await leaveWithoutLine();
  await waitForRetry();
  expect(sent).toEqual([{ lastReadAt: 2 }]);
});

test('it does not undo what a later visit has told', async () => {
  const { sent, readUntil } = await leaveWithoutLine();
  await readUntil(3);
  await waitForRetry();
  expect(sent).toEqual([{ lastReadAt: 3 }]);
});

test('it does not do so either once the rooms were fetched again', async () => {
  const { client, sent, readUntil } = await leaveWithoutLine();
  await readUntil(3);
  const room = { id: 'room', lastReadAt: 3 };
  await act(() =>
    client.fetchQuery({ queryKey: queryKeys.chatbotThread('room'), queryFn: () => room }),
  );
  expect(client.getQueryData(queryKeys.chatbotThread('room'))).toEqual(room);
  await waitForRetry();
  expect(sent).toEqual([{ lastReadAt: 3 }]);
});

test('no refresh waits for it', async () => {
  const { client } = await leaveWithoutLine();
  const fetchRooms = jest.fn(async () => [{ id: 'room', lastReadAt: 1 }]);
  const { result } = renderWithCache(
    () => ({
      rooms: useQuery({ queryKey: queryKeys.chatbotThreads(), queryFn: fetchRooms }),
      change: useUpdateChatbotThreadMutation(),
    }),
    client,
  );
  await act(async () => {});
  await act(async () => {
    void result.current.rooms.refetch();
    result.current.change.mutate({ chatbotThreadId: 'room', data: { pinnedAt: 5 } });
  });
  expect(fetchRooms.mock.calls.length).toBeGreaterThan(2);
  expect(result.current.rooms.data).toEqual([{ id: 'room', lastReadAt: 2 }]);
});

test('nothing is told once the person has signed out', async () => {
  const { client, sent } = await leaveWithoutLine();
  client.clear();
  await waitForRetry();
  expect(sent).toEqual([]);
});
