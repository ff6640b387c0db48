import { act, waitFor } from '@testing-library/react-native';

import { renderWithCache } from '@/testing/renderWithCache';
import { ApiError } from '../client/ApiError';
import { answerWith } from '../retired/retired';
import { setAuthUser } from '../session/authState';
import { useClaimRewardAd, useListenDailyVideoAds } from './videoAds';

const refusal = new ApiError('LIMIT_EXCEEDED', 409);
const silence = new TypeError('Network request failed');

test.each([
  ['has no answer, and is counted', silence, 3, true],
  ['has no answer, and is not counted', silence, 2, false],
  ['is refused, while another phone takes one', refusal, 3, false],
])('a claim that %s', async (_name, error, countAfter, isPaid) => {
  setAuthUser({ id: 'me' });
  let count = 2;
  answerWith('getDailyVideoAds', async () => ({ count }));
  answerWith('listenDailyVideoAds', () => () => {});
  answerWith('claimRewardedAdPoints', async () => {
    count = countAfter;
    throw error;
  });
  const { result } = renderWithCache(() => ({
    today: useListenDailyVideoAds().data,
    ...useClaimRewardAd(),
  }));
  await waitFor(() => expect(result.current.today?.count).toBe(2));
  const claim = act(() =>
    result.current.mutateAsync().then(
      () => true,
      () => false,
    ),
  );
  expect(await claim).toBe(isPaid);
});
