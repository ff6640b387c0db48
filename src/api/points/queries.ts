import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { groupDigits } from '@/i18n/groupDigits';
import { useTranslations } from '@/i18n/useTranslations';

import { queryKeys } from '../cache/queryKeys';
import { useOffsetPages } from '../cache/useOffsetPages';
import { useAuthUserId } from '../session/authState';
import type { PointTransactionType } from './contract';
import { followMyPoint } from './onBalanceTold';
import { pointQueryKeys } from './queryKeys';
import { getUserPoint, getUserPointTransactionsBy } from './requests';

/** The balance of the signed-in person, kept current by live events. */
export function useListenMyPoint() {
  const uid = useAuthUserId();
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!uid) return;
    return followMyPoint(queryClient, uid);
  }, [queryClient, uid]);

  return useQuery({
    queryKey: queryKeys.listenedUserPoint(uid),
    queryFn: getUserPoint,
    enabled: uid !== '',
    // Whoever follows it hears of each change.
    staleTime: Infinity,
    // A connection that broke while the app was away is not always noticed at once.
    refetchOnWindowFocus: 'always',
  });
}

/**
 * The last balance that is known, whatever became of the requests since. Before the first answer it
 * counts as 0, but is not shown as that.
 */
export function useMyPointAmount() {
  const { appLanguage } = useTranslations();
  const { data } = useListenMyPoint();
  return {
    currentLanguageAmount: data?.amount ?? 0,
    amountText: data ? groupDigits(data.amount, appLanguage) : '–',
  };
}

/** A balance is often told twice in a row: a new listener asks for what it may have missed. */
const SAME_NEWS = 10_000;

/**
 * Runs whenever the service has told the balance anew: by an event, after a loss of the connection,
 * when the app comes back to the front. What hangs together with it may have changed too. What has
 * just been asked for, as a screen opens, is not asked for again unless the balance is another one.
 */
export function useOnBalanceTold(run: () => unknown) {
  const { data, dataUpdatedAt } = useListenMyPoint();
  const [openedAt] = useState(Date.now);
  const known = useRef({ since: openedAt, amount: data?.amount });
  const hear = useEffectEvent(() => {
    if (!data) return;
    const { since, amount = data.amount } = known.current;
    // Either way, since people put their clocks back, too.
    const passed = Math.abs(dataUpdatedAt - since);
    const isNews = data.amount !== amount || passed > SAME_NEWS;
    known.current = { since: isNews ? dataUpdatedAt : since, amount: data.amount };
    if (isNews) run();
  });
  useEffect(() => hear(), [dataUpdatedAt]);
}

type HistoryOf = { uid: string; transactionType: PointTransactionType };

/** The jam that a person got, or that they spent, newest first. */
export function useUserPointTransactionsBy({ uid, transactionType }: HistoryOf) {
  const { appLanguage: languageCode } = useTranslations();
  const history = useOffsetPages({
    queryKey: pointQueryKeys.userPointTransactions({ uid, transactionType, languageCode }),
    fetchPage: (from) => getUserPointTransactionsBy({ uid, transactionType, from, size: 20 }),
    enabled: uid !== '',
    refetchOnWindowFocus: false,
  });
  // Nobody asked for it: what could not be fetched comes with the next event.
  useOnBalanceTold(() => history.loadNewest().catch(() => {}));
  return history;
}
