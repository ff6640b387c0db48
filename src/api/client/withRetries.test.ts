import { focusManager, onlineManager } from '@tanstack/react-query';

import { withRetries } from './withRetries';

const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  onlineManager.setOnline(true);
  jest.useRealTimers();
});

/** A request that fails until there is a connection, whatever the phone says about it. */
function requestWithoutLine() {
  let isAway = true;
  const request = jest.fn(async () => {
    if (isAway) throw new TypeError('Network request failed');
    return 'done';
  });
  const answer = withRetries(request).catch((error: unknown) => error);
  return { request, answer, comeBack: () => (isAway = false) };
}

test.each([0, 1])(
  'requests in the background survive half a minute without a connection',
  async (chance) => {
    jest.spyOn(Math, 'random').mockReturnValue(chance);
    const { request, answer, comeBack } = requestWithoutLine();
    await jest.advanceTimersByTimeAsync(30_000);
    comeBack();
    await jest.advanceTimersByTimeAsync(32_000);
    expect(await answer).toBe('done');
    expect(request.mock.calls.length).toBeLessThanOrEqual(6);
  },
);

type Line = { comeBack: () => void };

test.each([
  {
    when: 'at once when the phone has a network again',
    async end({ comeBack }: Line) {
      comeBack();
      onlineManager.setOnline(true);
    },
    pause: 0,
  },
  {
    when: 'although the new network lets nothing through for half a minute',
    async end({ comeBack }: Line) {
      onlineManager.setOnline(true);
      await jest.advanceTimersByTimeAsync(30_000);
      comeBack();
    },
    pause: 32_000,
  },
  {
    when: 'although the phone still says that it is offline',
    end: async ({ comeBack }: Line) => comeBack(),
    pause: 32_000,
  },
])(
  'a request in the background is sent after an hour without a network, $when',
  async ({ end, pause }) => {
    onlineManager.setOnline(false);
    const { request, answer, comeBack } = requestWithoutLine();
    await jest.advanceTimersByTimeAsync(60 * MINUTE);
    // Soon, each pause takes at least 16 seconds.
    expect(request.mock.calls.length).toBeLessThan(240);
    await end({ comeBack });
    await jest.advanceTimersByTimeAsync(pause);
    expect(await answer).toBe('done');
    expect(jest.getTimerCount()).toBe(0);
    expect([onlineManager, focusManager].some((each) => each.hasListeners())).toBe(false);
  },
);
