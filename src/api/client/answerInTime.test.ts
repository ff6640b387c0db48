import { answerInTime } from './answerInTime';

test('a request that nobody answers is given up after half a minute', async () => {
  jest.useFakeTimers();
  const send = (signal: AbortSignal) =>
    new Promise((_, reject) =>
      signal.addEventListener('abort', () => reject(new Error('given up'))),
    );
  const asked = answerInTime(send);
  const outcome = jest.fn();
  asked.catch(outcome);
  await jest.advanceTimersByTimeAsync(29_999);
  expect(outcome).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(outcome).toHaveBeenCalledWith(new Error('given up'));
});
