import { QueryClient } from '@tanstack/react-query';

import { cacheRecords } from './cacheRecords';
import { patchRecord } from './patchRecord';

type Persona = { id: string; name: string };

const queryKey = ['persona', 'a'];

afterEach(() => void jest.useRealTimers());

test.each([
  ['a minute later', 60_000],
  ['after the clock was put back by a day', -86_400_000],
])('a list that is asked for %s replaces what was changed here', (_case, passed) => {
  jest.useFakeTimers();
  const client = new QueryClient();
  client.setQueryData(queryKey, { id: 'a', name: 'old' });
  patchRecord<Persona>(client, queryKey, 'a', { name: 'changed here' });

  jest.setSystemTime(Date.now() + passed);
  const told = { id: 'a', name: 'changed on another phone' };
  cacheRecords(client, { items: [told], askedAt: Date.now(), recordKey: () => queryKey });
  expect(client.getQueryData(queryKey)).toEqual(told);
});
