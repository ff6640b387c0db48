import { cursorPages } from './useCursorPages';

type Answer = { items: { id: string }[]; last?: unknown };

const page = (ids: string, last?: unknown): Answer => ({
  items: [...ids].map((id) => ({ id })),
  last,
});

test.each<[string, (asked: number) => Answer, { next?: unknown; requests: number }]>([
  ['with records', () => page('ab', 'b'), { next: 'b', requests: 1 }],
  ['with the last records', () => page('ab', null), { requests: 1 }],
  ['that leads to itself', () => page('ab', { id: 'a' }), { requests: 1 }],
  ['without records', () => page(''), { requests: 1 }],
  [
    'whose records are hidden',
    (asked) => (asked < 3 ? page('', asked) : page('c', 'c')),
    { next: 'c', requests: 3 },
  ],
  ['without records that leads to itself', () => page('', { id: 'a' }), { requests: 1 }],
  ['that leads on forever', (asked) => page('', asked), { requests: 10 }],
])('a page %s', async (_case, answer, { next, requests }) => {
  let asked = 0;
  const fetchPage = async () => answer(++asked);
  const pages = cursorPages<{ id: string }>({ queryKey: ['list'], fetchPage });
  expect((await pages.fetchPage({ id: 'a' })).next).toEqual(next);
  expect(asked).toBe(requests);
});
