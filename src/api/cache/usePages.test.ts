import { act, waitFor } from '@testing-library/react-native';

import { renderWithCache } from './renderWithCache';
import { useOffsetPages } from './useOffsetPages';

test('a paged list shows each record once, ends at an empty page and starts anew on refresh', async () => {
  let stored = ['a', 'b', 'c', 'd'];
  const fetchPage = jest.fn(async (from: number) =>
    stored.slice(from, from + 2).map((id) => ({ id })),
  );
  const { result } = renderWithCache(() => useOffsetPages({ queryKey: ['list'], fetchPage }));
  const shown = () => result.current.items?.map(({ id }) => id).join('');
  await waitFor(() => expect(shown()).toBe('ab'));

  // A new record moves "b" into the second page; two calls at once fetch one page.
  stored = ['new', ...stored];
  await act(async () => {
    await Promise.all([result.current.loadMore(), result.current.loadMore()]);
  });
  expect(shown()).toBe('abc');
  expect(fetchPage.mock.calls).toEqual([[0], [2]]);

  await act(() => result.current.loadMore());
  await act(() => result.current.loadMore());
  expect(shown()).toBe('abcd');
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  await act(() => result.current.loadMore());
  expect(fetchPage.mock.calls.map(([from]) => from)).toEqual([0, 2, 4, 5]);

  await act(() => result.current.refresh());
  expect(shown()).toBe('newa');
  expect(result.current.hasNextPage).toBe(true);
  expect(fetchPage).toHaveBeenCalledTimes(5);
});
