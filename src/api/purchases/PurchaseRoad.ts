import { withinLimit } from '@/platform/withinLimit';

import type { UserPointTransaction } from '../points/contract';
import type { IAPProduct, IapOrder } from './contract';
import { jamOf } from './jamOf';

/** How a purchase ended, as the person reads it. */
export type PurchaseEnd = 'bought' | 'limitUsedUp' | 'failed';

type Deposit = Pick<UserPointTransaction, 'id' | 'pointAmount'>;

export type PurchaseNeeds = {
  /** The id of who is signed in; empty for nobody. */
  whoIsThere: () => string;
  atSessionEnd: (end: () => void) => void;
  order: (product: IAPProduct, uid: string) => Promise<IapOrder>;
  /** The publisher's SDK takes the payment. */
  pay: (order: { orderToken: string }) => Promise<unknown>;
  newestDeposits: (uid: string) => Promise<readonly Deposit[]>;
  /** Asks the service for all that a purchase changes. */
  refresh: (uid: string) => void;
};

/** What is asked of the screen on which the person pressed. */
export type PurchaseScreen = {
  confirmFirstPurchase: () => Promise<boolean>;
  coverWhile: <Result>(work: () => Promise<Result>) => Promise<Result>;
  tell: (end: PurchaseEnd) => unknown;
};

type Session = { uid: string; isOver: boolean; end: Promise<undefined> };

/** With the payment when the SDK has not answered it in time. */
type Attempt = { end: PurchaseEnd; payment?: Promise<boolean> };

/** In milliseconds. An order that comes later is not paid; a payment goes on. */
const LIMITS = { order: 20_000, payment: 60_000, deposits: 3_000 };

function tokenOf({ status, tesselOrderInfo }: IapOrder): string {
  if (status !== 'PENDING') throw new Error('Order status is not PENDING');
  if (!tesselOrderInfo?.orderToken) throw new Error('Tessel order info not found');
  return tesselOrderInfo.orderToken;
}

/** Undefined where there is no answer in time, or a failure. */
const inTime = <Answer>(question: Promise<Answer>, limit: number): Promise<Answer | undefined> =>
  withinLimit(question, limit).catch(() => undefined);

/** An empty answer is a failure, and so is one that says so itself. */
const isSuccess = (answer: unknown) =>
  Boolean(answer) && (answer as { success?: unknown }).success !== false;

const isLimitUsedUp = (error: unknown) =>
  error instanceof Error && error.message === 'IAP_ORDER_LIMIT_EXCEEDED';

/**
 * The road of a purchase: an order of the service, the payment, then jam, which the service credits.
 * One press makes one payment at most, and nothing but a press makes one.
 */
export class PurchaseRoad {
  private isTaken = false;

  constructor(private readonly needs: PurchaseNeeds) {}

  /** Resolves when the person has read how it ended; to false if there was no attempt. */
  async buy(product: IAPProduct, screen: PurchaseScreen): Promise<boolean> {
    const uid = this.needs.whoIsThere();
    if (this.isTaken || product.isLimited || !uid) return false;
    // Before anything is awaited, so that a second press in the same moment finds it taken.
    this.isTaken = true;
    try {
      const isFirst = product.limitType === 'firstTime';
      if (isFirst && !(await screen.confirmFirstPurchase())) return false;
      const session = this.followSession(uid);
      // After a sign-out nobody waits, whatever is still on its way.
      const attempt = await screen.coverWhile(() =>
        Promise.race([this.attempt(product, session), session.end]),
      );
      if (!attempt || session.isOver) return false;
      this.needs.refresh(uid);
      await screen.tell(attempt.end);
      if (attempt.payment) void this.awaitLate(attempt.payment, session, screen);
      return true;
    } finally {
      this.isTaken = false;
    }
  }

  private followSession(uid: string): Session {
    const session: Session = { uid, isOver: false, end: Promise.resolve(undefined) };
    session.end = new Promise((resolve) =>
      this.needs.atSessionEnd(() => {
        session.isOver = true;
        resolve(undefined);
      }),
    );
    return session;
  }

  private async attempt(product: IAPProduct, session: Session): Promise<Attempt> {
    const earlier = this.deposits(session);
    let orderToken: string;
    try {
      orderToken = tokenOf(await withinLimit(this.needs.order(product, session.uid), LIMITS.order));
    } catch (error) {
      console.error('purchaseError: ', error);
      return { end: isLimitUsedUp(error) ? 'limitUsedUp' : 'failed' };
    }
    const known = await earlier;
    // Nobody pays for a person who has signed out.
    if (session.isOver) return { end: 'failed' };

    const payment = this.pay(orderToken);
    const isPaid = await inTime(payment, LIMITS.payment - LIMITS.deposits);
    if (isPaid) return { end: 'bought' };
    // A phone that has slept meets the limit before the SDK's answer, which comes during the look.
    const [hasCome, isPaidAfterAll] = await Promise.all([
      this.hasJamCome(product, session, known),
      isPaid ?? inTime(payment, LIMITS.deposits),
    ]);
    if (hasCome || isPaidAfterAll) return { end: 'bought' };
    return { end: 'failed', payment: isPaidAfterAll === undefined ? payment : undefined };
  }

  /** False also where the SDK says nothing that can be relied on. */
  private async pay(orderToken: string): Promise<boolean> {
    try {
      return isSuccess(await this.needs.pay({ orderToken }));
    } catch (error) {
      console.error('purchaseError: ', error);
      return false;
    }
  }

  /** Without them nothing can be concluded. */
  private deposits({ uid }: Session): Promise<readonly Deposit[] | undefined> {
    return inTime(this.needs.newestDeposits(uid), LIMITS.deposits);
  }

  /** A payment that failed or was cancelled may have been taken all the same. */
  private async hasJamCome(product: IAPProduct, session: Session, known?: readonly Deposit[]) {
    if (!known || session.isOver) return false;
    const ids = new Set(known.map(({ id }) => id));
    const deposits = await this.deposits(session);
    return Boolean(
      deposits?.some(({ id, pointAmount }) => !ids.has(id) && pointAmount === jamOf(product)),
    );
  }

  /** The person has read that it failed. Only a success is news to them. */
  private async awaitLate(payment: Promise<boolean>, session: Session, screen: PurchaseScreen) {
    const isPaid = await payment;
    if (session.isOver) return;
    this.needs.refresh(session.uid);
    if (isPaid) screen.tell('bought');
  }
}
