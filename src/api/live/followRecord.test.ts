import { QueryClient } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

import { after } from '@/platform/after';

import { followRecord, type LiveObserver } from './followRecord';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/** A record with a subscription and questions that the test answers by hand. */
function createRecord() {
  const cache = new QueryClient();
  const observers: LiveObserver<string>[] = [];
  const answers: { resolve: (state: string) => void; reject: (error: Error) => void }[] = [];
  const shown: string[] = [];
  const unsubscribe = jest.fn();
  const follow = () =>
    followRecord<string>({
      cache,
      queryKey: ['record', 1],
      after,
      asksWhenQuiet: true,
      ask: () => new Promise((resolve, reject) => answers.push({ resolve, reject })),
      receive: (state) => shown.push(state),
      listen(observer) {
        observers.push(observer);
        return { unsubscribe };
      },
    });
  return { follow, observers, answers, shown, unsubscribe };
}

test('all who follow share one subscription, which ends with the last of them', async () => {
  const { follow, observers, answers, unsubscribe } = createRecord();
  const leaveFirst = follow();
  const leaveSecond = follow();
  expect(observers).toHaveLength(1);
  observers[0]?.started();
  leaveFirst();
  expect(unsubscribe).not.toHaveBeenCalled();
  leaveSecond();
  expect(unsubscribe).toHaveBeenCalledTimes(1);

  answers[0]?.reject(new Error('offline'));
  await pass(60);
  expect(answers).toHaveLength(1);
});

test('an answer that an event has overtaken is dropped, and the question asked again', async () => {
  const { follow, observers, answers, shown } = createRecord();
  follow();
  observers[0]?.started();
  observers[0]?.callback('event');
  answers[0]?.resolve('older');
  await pass(1);
  answers[1]?.resolve('newest');
  await pass(0);
  expect(shown).toEqual(['event', 'newest']);
});

test('a question without an answer is asked again', async () => {
  const { follow, observers, answers, shown } = createRecord();
  follow();
  observers[0]?.started();
  answers[0]?.reject(new Error('offline'));
  await pass(10);
  answers[1]?.resolve('known');
  await pass(0);
  expect(shown).toEqual(['known']);
});

test('a refused subscription is tried again every half minute, with a question each time', async () => {
  const { follow, observers, answers } = createRecord();
  const leave = follow();
  for (const attempt of [1, 2]) {
    observers.at(-1)?.error(new Error('refused'));
    await pass(29);
    expect(observers).toHaveLength(attempt);
    await pass(1);
    expect(observers).toHaveLength(attempt + 1);
    expect(answers).toHaveLength(attempt);
  }
  observers.at(-1)?.error(new Error('refused'));
  leave();
  await pass(60);
  expect(observers).toHaveLength(3);
});
