import { focusManager, useQuery } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { renderWithCache } from '@/testing/renderWithCache';

import { queryKeys } from '../cache/queryKeys';
import { ApiError } from '../client/ApiError';
import { httpClient } from '../client/HttpClient';
import { endSession } from '../session/endSession';
import { markVisit } from './markVisit';
import { useChatbotThread } from './queries';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  focusManager.setFocused(undefined);
});

/** A person with a list of rooms. During a visit, the character of one room has come closer. */
async function openRooms() {
  const sent: object[] = [];
  const put = jest.spyOn(httpClient, 'put').mockImplementation(async ({ body }) => {
    sent.push(body ?? {});
    return { success: true };
  });
  const fetchRoom = jest
    .spyOn(httpClient, 'get')
    .mockImplementation(async () => ({ id: 'room', intimacyLevel: 2, ...sent.at(-1) }));
  const fetchRooms = jest.fn(async (): Promise<object[]> => [
    { id: 'room', intimacyLevel: 1, lastMessage: { text: 'Deleted in the visit' } },
  ]);
  const { client } = renderWithCache(() =>
    useQuery({ queryKey: queryKeys.chatbotThreads(), queryFn: fetchRooms }),
  );
  await act(async () => {});
  fetchRooms.mockClear();
  const leave = (lastReadAt: number) =>
    act(() => markVisit(client, 'room', { lastReadAt, sessionEndedAt: lastReadAt }));
  return { client, sent, put, fetchRoom, fetchRooms, leave };
}

test('after a visit, only its room is fetched, and the list shows its new state', async () => {
  const { client, fetchRoom, fetchRooms, leave, sent } = await openRooms();
  await leave(2);
  expect(client.getQueryData(queryKeys.chatbotThreads())).toEqual([
    { id: 'room', intimacyLevel: 2, lastReadAt: 2, sessionEndedAt: 2 },
  ]);
  focusManager.setFocused(false);
  await leave(3);
  expect(fetchRoom).toHaveBeenCalledTimes(1);
  expect(fetchRooms).not.toHaveBeenCalled();
  expect(sent).toHaveLength(2);
});

const failed = new ApiError('HTTP 429', 429);
const gone = new ApiError('NOT_FOUND', 404);
const other = { id: 'another room' };

test.each<[string, { list: object[] | Error; visit?: Error; asked: number }]>([
  ['that could not be fetched', { list: failed, asked: 1 }],
  ['without the room, which was begun elsewhere,', { list: [other], asked: 1 }],
  [
    'with the room, which was deleted elsewhere,',
    { list: [{ id: 'room' }], visit: gone, asked: 1 },
  ],
  ['without the room, which was deleted here,', { list: [other], visit: gone, asked: 0 }],
])('after a visit, the list %s is fetched as often as necessary', async (_, visited) => {
  const { client, put, fetchRooms, leave } = await openRooms();
  fetchRooms.mockImplementationOnce(async () => {
    if (visited.list instanceof Error) throw visited.list;
    return visited.list;
  });
  await act(() => client.refetchQueries({ queryKey: queryKeys.chatbotThreads(), exact: true }));
  fetchRooms.mockClear();
  if (visited.visit) put.mockRejectedValue(visited.visit);
  await leave(2);
  expect(fetchRooms).toHaveBeenCalledTimes(visited.asked);
});

test('people who come back right after a visit see the changes of a late reply', async () => {
  const { client, fetchRoom, leave } = await openRooms();
  await leave(2);
  fetchRoom.mockResolvedValue({ id: 'room', intimacyLevel: 3 });
  const { result } = renderWithCache(() => useChatbotThread('room'), client);
  await act(async () => {});
  expect(result.current.data?.intimacyLevel).toBe(3);
});

test('a mark is sent again until a sign-out, and the next session sends its own marks', async () => {
  const { client, sent, put } = await openRooms();
  put.mockRejectedValueOnce(new TypeError('no answer'));
  void markVisit(client, 'room', { lastReadAt: 2 });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(sent).toEqual([{ lastReadAt: 2 }]);

  put.mockRejectedValueOnce(new TypeError('no answer'));
  void markVisit(client, 'room', { lastReadAt: 3 });
  jest.spyOn(TesselSDKService, 'logout').mockResolvedValue();
  void endSession(client);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(sent).toHaveLength(1);

  void markVisit(client, 'room', { lastReadAt: 4 });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(sent.slice(1)).toEqual([{ lastReadAt: 4 }]);
});
