import { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { followUserPoint } from './followUserPoint';

test('a question that fails after the last follower has gone is not asked again', async () => {
  const cache = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity, retry: false } },
  });
  const ask = jest
    .fn()
    .mockResolvedValueOnce({ amount: 1 })
    .mockRejectedValue(new Error('offline'));
  await cache.prefetchQuery({ queryKey: queryKeys.listenedUserPoint('a'), queryFn: ask });
  const after = jest.fn(() => () => {});
  const leave = followUserPoint({
    cache,
    uid: 'a',
    after,
    listen({ started }) {
      started();
      return { unsubscribe() {} };
    },
  });
  leave();
  await new Promise(setImmediate);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(after).not.toHaveBeenCalled();
});
