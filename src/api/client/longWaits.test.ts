import { getDefaultStore } from 'jotai';

import { longWait, longWaitAtom, startWaiting, stopWaiting } from './longWaits';

const reason = () => getDefaultStore().get(longWaitAtom);

test('who stops waiting behind the overlay ends what it is there for, not what was under way', async () => {
  const ended: string[] = [];
  const begin = (name: string, ...[kind]: Parameters<typeof longWait>) => {
    const wait = longWait(kind);
    wait.stopped.catch(() => ended.push(name));
    wait.begin();
    return wait;
  };
  const switched = begin('a switch of before', 'repetition');
  startWaiting();
  expect(reason()).toBe('repetition');
  const picture = begin('the picture', 'picture');
  expect(reason()).toBe('picture');
  stopWaiting();
  await Promise.resolve();
  expect(ended).toEqual(['the picture']);
  picture.end();

  // The change behind the overlay may itself wait for the one of before.
  stopWaiting();
  await Promise.resolve();
  expect(ended).toEqual(['the picture', 'a switch of before']);
  switched.end();
  expect(reason()).toBeUndefined();
});
