import { isCancelled } from '@/platform/publisher-sdk/TesselSDKError';
import { reportError } from '@/platform/reportError';
import { withinLimit } from '@/platform/withinLimit';

import type { IAPProduct, IapOrder } from './contract';
import { type Deposit, DepositBook, type ExpectedJam } from './DepositBook';
import { jamOf } from './jamOf';

/**
 * How a purchase stands, as the person reads it. "unconfirmed": nobody knows whether it was paid. "busy":
 * the sign-in for an earlier press still goes on.
 */
export type PurchaseEnd = 'bought' | 'limitUsedUp' | 'failed' | 'unconfirmed' | 'busy';

export type PurchaseNeeds = {
  /** The id of who is signed in; empty for nobody. */
  whoIsThere: () => string;
  atSessionEnd: (end: () => void) => void;
  /** The publisher takes payments only of somebody who is signed in there. Tells whether they are. */
  signIn: () => Promise<boolean>;
  order: (product: IAPProduct, uid: string) => Promise<IapOrder>;
  /** The publisher's SDK takes the payment. */
  pay: (order: { orderToken: string }) => Promise<unknown>;
  /** Whether the SDK's error says that it took nothing. */
  isRefusal: (error: unknown) => boolean;
  newestDeposits: (uid: string) => Promise<readonly Deposit[]>;
  onBalanceTold: (uid: string, run: () => void) => () => void;
  /** Asks the service for all that a purchase changes. */
  refresh: (uid: string) => void;
};

/** What is asked of the screen on which the person pressed. */
export type PurchaseScreen = {
  confirmFirstPurchase: () => Promise<boolean>;
  coverWhile: <Result>(work: () => Promise<Result>) => Promise<Result>;
  /** False when the person has put it away unread. */
  tell: (end: PurchaseEnd, orderError?: unknown) => boolean | Promise<boolean>;
};

type Session = { uid: string; isOver: boolean; end: Promise<undefined>; deposits: DepositBook };

/** What the SDK says of a payment. An error may hide that it was taken. */
type SdkAnswer = 'taken' | 'refused' | 'unclear';

type Payment = { jam: ExpectedJam; request: Promise<SdkAnswer>; answer: SdkAnswer | undefined };

type Attempt = {
  end: PurchaseEnd;
  /** Why the service took no order. */
  orderError?: unknown;
  /** Of this payment more may be heard. */
  open?: Payment;
};

/**
 * How long an order and a payment are waited for, in milliseconds. An order that comes later is not
 * paid; a payment goes on. When a phone wakes up, the limit may end before the app hears of an answer
 * that came during its sleep, and jam often comes before the SDK's answer. So a payment is waited for
 * a moment longer.
 */
const LIMITS = { order: 20_000, payment: 54_000, momentAfter: 3_000 };

/** After so many milliseconds the app can be used again: a sign-in may take minutes, or never end. */
const COVERED_SIGN_IN = 10_000;

function tokenOf({ status, tesselOrderInfo }: IapOrder): string {
  if (status !== 'PENDING') throw new Error('Order status is not PENDING');
  if (!tesselOrderInfo?.orderToken) throw new Error('Tessel order info not found');
  return tesselOrderInfo.orderToken;
}

/** Undefined where there is no answer in time. */
const inTime = <Answer>(question: Promise<Answer>, limit: number): Promise<Answer | undefined> =>
  withinLimit(() => question, limit).catch(() => undefined);

/** Neither an empty answer nor one with `success: false` says whether it was paid. */
function isReceipt(answer: unknown): boolean {
  if (typeof answer !== 'object' || answer === null) return Boolean(answer);
  return Object.keys(answer).length > 0 && (answer as { success?: unknown }).success !== false;
}

const isLimitUsedUp = (error: unknown) =>
  error instanceof Error && error.message === 'IAP_ORDER_LIMIT_EXCEEDED';

/**
 * The road of a purchase: an order of the service, the payment, then jam, which the service credits.
 * One press makes one payment at most, and nothing but a press makes one.
 */
export class PurchaseRoad {
  private isTaken = false;
  /** While the app can be used again, though the person is still being signed in before their payment. */
  private isSigningIn = false;
  private session?: Session;

  constructor(private readonly needs: PurchaseNeeds) {}

  /** Resolves when the person has read how it stands; to false if they have not, or none was made. */
  async buy(product: IAPProduct, screen: PurchaseScreen): Promise<boolean> {
    const uid = this.needs.whoIsThere();
    if (this.isSigningIn) {
      await screen.tell('busy');
      return false;
    }
    if (this.isTaken || product.isLimited || !uid) return false;
    // Before anything is awaited, so that a second press in the same moment finds it taken.
    this.isTaken = true;
    try {
      const isFirst = product.limitType === 'firstTime';
      if (isFirst && !(await screen.confirmFirstPurchase())) return false;
      const session = (this.session ??= this.openSession(uid));
      // After a sign-out nobody waits, whatever is still on its way.
      const coverUntil = <Result>(work: Promise<Result>) =>
        screen.coverWhile(() => Promise.race([work, session.end]));
      const signIn = this.needs.signIn();
      await coverUntil(inTime(signIn, COVERED_SIGN_IN));
      this.isSigningIn = true;
      const isSignedIn = await Promise.race([signIn, session.end]).finally(
        () => (this.isSigningIn = false),
      );
      const attempt: Attempt | undefined = isSignedIn
        ? await coverUntil(this.attempt(product, session))
        : { end: 'failed' };
      return attempt ? await this.tell(attempt, session, screen) : false;
    } finally {
      this.isTaken = false;
    }
  }

  private openSession(uid: string): Session {
    const deposits = new DepositBook({
      newest: () => this.needs.newestDeposits(uid),
      onBalanceTold: (run) => this.needs.onBalanceTold(uid, run),
    });
    const session: Session = { uid, isOver: false, end: Promise.resolve(undefined), deposits };
    session.end = new Promise((resolve) =>
      this.needs.atSessionEnd(() => {
        this.session = undefined;
        session.isOver = true;
        deposits.close();
        resolve(undefined);
      }),
    );
    return session;
  }

  private async attempt(product: IAPProduct, session: Session): Promise<Attempt | undefined> {
    const jam = session.deposits.prepare(jamOf(product));
    let orderToken: string;
    try {
      orderToken = tokenOf(
        await withinLimit(() => this.needs.order(product, session.uid), LIMITS.order),
      );
    } catch (error) {
      reportError('Nothing could be ordered', error);
      return { end: isLimitUsedUp(error) ? 'limitUsedUp' : 'failed', orderError: error };
    }
    // Nobody pays for a person who has signed out.
    if (session.isOver) return undefined;

    const credit = session.deposits.expect(jam);
    const request = this.pay(orderToken);
    const answer =
      (await Promise.race([inTime(request, LIMITS.payment), credit])) ??
      (await inTime(request, LIMITS.momentAfter));
    return this.conclude({ jam, request, answer }, session);
  }

  private async pay(orderToken: string): Promise<SdkAnswer> {
    try {
      return isReceipt(await this.needs.pay({ orderToken })) ? 'taken' : 'unclear';
    } catch (error) {
      if (!isCancelled(error)) reportError('A payment failed', error);
      return this.needs.isRefusal(error) ? 'refused' : 'unclear';
    }
  }

  private async conclude(payment: Payment, { deposits }: Session): Promise<Attempt> {
    const { jam, answer } = payment;
    if (answer === 'taken') {
      deposits.confirm(jam);
      return { end: 'bought' };
    }
    const isRefused = answer === 'refused';
    if (isRefused) deposits.refuse(jam);
    // After a refusal it may be the jam of another phone, or this payment went through after all.
    if (await deposits.hasCome(jam)) return { end: isRefused ? 'unconfirmed' : 'bought' };
    return { end: isRefused ? 'failed' : 'unconfirmed', open: payment };
  }

  private async tell({ end, orderError, open }: Attempt, session: Session, screen: PurchaseScreen) {
    if (session.isOver) return false;
    this.needs.refresh(session.uid);
    const isRead = await screen.tell(end, orderError);
    if (open) void this.followUp(open, session, screen);
    return isRead;
  }

  /** Tells what became of an unconfirmed payment, by its jam or by a late answer of the SDK. */
  private async followUp(payment: Payment, session: Session, screen: PurchaseScreen) {
    const { jam, request, answer } = payment;
    session.deposits.follow(jam, () => void this.tell({ end: 'bought' }, session, screen));
    if (answer) return;
    const late = { ...payment, answer: await request };
    if (session.isOver || jam.hasCome) return;
    session.deposits.unfollow(jam);
    await this.tell(await this.conclude(late, session), session, screen);
  }
}
