import { getDefaultStore } from 'jotai';

import { longWait, longWaitAtom, startWaiting, stopWaiting } from './longWaits';

const reason = () => getDefaultStore().get(longWaitAtom);

test('who stops waiting behind the overlay ends what it is there for, not what was under way', async () => {
  const ended: string[] = [];
  const attempt = (name: string, ...[kind]: Parameters<typeof longWait>) => {
    const wait = longWait(kind);
    wait.stopped.catch(() => ended.push(name));
    return wait;
  };
  const stop = async () => {
    stopWaiting();
    await Promise.resolve();
    return ended;
  };
  const switched = attempt('a switch of before', 'repetition');
  switched.begin();
  startWaiting();
  expect(reason()).toBe('repetition');
  const deletion = attempt('the deletion', 'repetition');
  expect(reason()).toBeUndefined();
  expect(await stop()).toEqual([]);
  deletion.begin();
  expect(reason()).toBe('repetition');
  expect(await stop()).toEqual(['the deletion']);
  deletion.end();

  // The change behind the overlay may itself wait for the one of before.
  expect(await stop()).toEqual(['the deletion', 'a switch of before']);
  switched.end();
  expect(reason()).toBeUndefined();
});
