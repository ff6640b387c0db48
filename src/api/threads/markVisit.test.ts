import { focusManager, useQuery } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { renderWithCache } from '@/testing/renderWithCache';

import { queryKeys } from '../cache/queryKeys';
import { httpClient } from '../client/HttpClient';
import { endSession } from '../session/endSession';
import { markVisit } from './markVisit';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  focusManager.setFocused(undefined);
});

/** A person in front of their rooms, who has read one until 1 o'clock. */
async function openRooms() {
  const sent: unknown[] = [];
  const put = jest.spyOn(httpClient, 'put').mockImplementation(async ({ body }) => {
    sent.push(body);
    return { success: true };
  });
  const fetchRooms = jest.fn(async () => [{ id: 'room', lastReadAt: 1 }]);
  const { client } = renderWithCache(() =>
    useQuery({ queryKey: queryKeys.chatbotThreads(), queryFn: fetchRooms }),
  );
  await act(async () => {});
  fetchRooms.mockClear();
  const leave = (lastReadAt: number) =>
    act(() => markVisit(client, 'room', { lastReadAt, sessionEndedAt: lastReadAt }));
  return { client, sent, put, fetchRooms, leave };
}

test('the rooms are asked for what was said last, unless the app is in the background', async () => {
  const { fetchRooms, leave, sent } = await openRooms();
  await leave(2);
  expect(fetchRooms).toHaveBeenCalledTimes(1);
  focusManager.setFocused(false);
  await leave(3);
  expect(fetchRooms).toHaveBeenCalledTimes(1);
  expect(sent).toHaveLength(2);
});

test('a mark without an answer is sent again, but not once the person has signed out', async () => {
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
});
