import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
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

export const myPoint = (uid: string) =>
  queryOptions({
    queryKey: queryKeys.listenedUserPoint(uid),
    queryFn: getUserPoint,
    // Live events bring each change.
    staleTime: Infinity,
  });

/** The balance of the signed-in person. Live events keep it up to date. */
export function useListenMyPoint() {
  const uid = useAuthUserId();
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!uid) return;
    return followMyPoint(queryClient, uid);
  }, [queryClient, uid]);

  return useQuery({
    ...myPoint(uid),
    enabled: uid !== '',
    // Some networks let no live events through.
    refetchOnMount: 'always',
    // If a connection broke while the app was away, the phone may notice it late.
    refetchOnWindowFocus: 'always',
  });
}

/**
 * The last known balance, even if later requests have failed. Before the first answer, the amount
 * is 0, but the text is a dash.
 */
export function useMyPointAmount() {
  const { appLanguage } = useTranslations();
  const { data } = useListenMyPoint();
  return {
    currentLanguageAmount: data?.amount ?? 0,
    amountText: data ? groupDigits(data.amount, appLanguage) : '–',
  };
}

/**
 * In milliseconds. The same balance often comes twice within this time, since each new listener
 * asks for it.
 */
const SAME_NEWS = 10_000;

/**
 * Calls `run` whenever the service sends the balance: with an event, after a loss of the
 * connection, or when the person comes back to the app. Other data may have changed with it. A
 * screen has just fetched this data when it opens, so `run` is then only called if the balance is a
 * new one.
 */
export function useOnBalanceTold(run: () => unknown) {
  const { data, dataUpdatedAt } = useListenMyPoint();
  const [openedAt] = useState(Date.now);
  const known = useRef({ since: openedAt, amount: data?.amount });
  const hear = useEffectEvent(() => {
    if (!data) return;
    const { since, amount = data.amount } = known.current;
    // The clock may also have been put back, so the difference counts in both directions.
    const passed = Math.abs(dataUpdatedAt - since);
    const isNews = data.amount !== amount || passed > SAME_NEWS;
    known.current = { since: isNews ? Date.now() : since, amount: data.amount };
    if (isNews) run();
  });
  useEffect(() => hear(), [dataUpdatedAt]);
}

type HistoryOf = { uid: string; transactionType: PointTransactionType };

/** The jam that a person has received or spent, newest first. */
export function useUserPointTransactionsBy({ uid, transactionType }: HistoryOf) {
  const { appLanguage: languageCode } = useTranslations();
  const history = useOffsetPages({
    queryKey: pointQueryKeys.userPointTransactions({ uid, transactionType, languageCode }),
    fetchPage: (from) => getUserPointTransactionsBy({ uid, transactionType, from, size: 20 }),
    enabled: uid !== '',
    refetchOnWindowFocus: false,
  });
  // Nobody has pressed for this, so a failure is not shown. The next event tries again.
  useOnBalanceTold(() => history.loadNewest().catch(() => {}));
  return history;
}
