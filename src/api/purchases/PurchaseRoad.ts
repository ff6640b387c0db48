import type { UserPointTransaction } from '../points/contract';
import { withinLimit } from '../session/withinLimit';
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
      if (product.limitType === 'firstTime' && !(await screen.confirmFirstPurchase())) return false;
      const { end, payment } = await screen.coverWhile(() => this.attempt(product, uid));
      if (this.needs.whoIsThere() !== uid) return false;
      this.needs.refresh(uid);
      await screen.tell(end);
      if (payment) void this.awaitLate(payment, uid, screen);
      return true;
    } finally {
      this.isTaken = false;
    }
  }

  /** Gives the payment along when the SDK has not answered in time. */
  private async attempt(
    product: IAPProduct,
    uid: string,
  ): Promise<{ end: PurchaseEnd; payment?: Promise<boolean> }> {
    const earlier = this.deposits(uid);
    let orderToken: string;
    try {
      orderToken = tokenOf(await withinLimit(this.needs.order(product, uid), LIMITS.order));
    } catch (error) {
      console.error('purchaseError: ', error);
      return { end: isLimitUsedUp(error) ? 'limitUsedUp' : 'failed' };
    }
    const known = await earlier;
    // Nobody pays for a person who has signed out.
    if (this.needs.whoIsThere() !== uid) return { end: 'failed' };

    const payment = this.pay(orderToken);
    const sessionEnd = new Promise<false>((resolve) =>
      this.needs.atSessionEnd(() => resolve(false)),
    );
    const answer = Promise.race([payment, sessionEnd]);
    const isPaid = await inTime(answer, LIMITS.payment - LIMITS.deposits);
    if (isPaid) return { end: 'bought' };
    // A phone that has slept meets the limit before the SDK's answer, which comes during the look.
    const [hasCome, isPaidAfterAll] = await Promise.all([
      this.hasJamCome(product, uid, known),
      isPaid ?? inTime(answer, LIMITS.deposits),
    ]);
    if (hasCome || isPaidAfterAll) return { end: 'bought' };
    return { end: 'failed', payment: isPaidAfterAll === undefined ? payment : undefined };
  }

  /** False also where the SDK says nothing that can be relied on. */
  private async pay(orderToken: string): Promise<boolean> {
    try {
      return Boolean(await this.needs.pay({ orderToken }));
    } catch (error) {
      console.error('purchaseError: ', error);
      return false;
    }
  }

  /** Without them nothing can be concluded. */
  private deposits(uid: string): Promise<readonly Deposit[] | undefined> {
    return inTime(this.needs.newestDeposits(uid), LIMITS.deposits);
  }

  /** A payment that failed or was cancelled may have been taken all the same. */
  private async hasJamCome(product: IAPProduct, uid: string, known?: readonly Deposit[]) {
    if (!known || this.needs.whoIsThere() !== uid) return false;
    const ids = new Set(known.map(({ id }) => id));
    const deposits = await this.deposits(uid);
    return Boolean(
      deposits?.some(({ id, pointAmount }) => !ids.has(id) && pointAmount === jamOf(product)),
    );
  }

  /** The person has read that it failed. Only a success is news to them. */
  private async awaitLate(payment: Promise<boolean>, uid: string, screen: PurchaseScreen) {
    const isPaid = await payment;
    if (this.needs.whoIsThere() !== uid) return;
    this.needs.refresh(uid);
    if (isPaid) screen.tell('bought');
  }
}
