import { after } from '@/platform/after';
import { afterInFront } from '@/platform/frontTime';
import { withinLimit } from '@/platform/withinLimit';

import type { UserPointTransaction } from '../points/contract';

export type Deposit = Pick<UserPointTransaction, 'id' | 'pointAmount'>;

/** What a payment should bring. */
export type ExpectedJam = {
  amount: number;
  /** Settled when the deposits of before are known, or come too late. */
  prepared: Promise<unknown>;
  /** The deposits of before. Without them nothing can be concluded. */
  earlier?: ReadonlySet<string>;
  /** When the payment began, by `performance.now()`. */
  paidFrom: number;
  /** What the SDK says of the payment: nothing yet, or how it ended. Without it, that is unclear. */
  payment?: 'open' | 'taken' | 'refused';
  hasCome: boolean;
  tellOfIt?: () => void;
};

type DepositNeeds = {
  /** Newest first. */
  newest: () => Promise<readonly Deposit[]>;
  /** Runs whenever the balance has been told, also after a loss of the connection. */
  onBalanceTold: (run: () => void) => () => void;
};

/** In milliseconds: how long a person waits for the deposits, and when they are asked for again. */
const PATIENCE = 3_000;
const NEXT_LOOK = 10_000;

/** How long the jam of a refused payment may still come, in milliseconds in front of the person. */
const REFUSED_PATIENCE = 120_000;

/**
 * Finds out from the deposits of a person which payments were taken. One deposit is the jam of one
 * payment: of one that was certainly taken, else of the oldest that still waits for such an amount,
 * and of a refused one only where no other waits.
 */
export class DepositBook {
  private expected: ExpectedJam[] = [];
  private readonly assigned = new Set<string>();
  private leaveBalance?: () => void;
  private callOffLook = () => {};

  constructor(private readonly needs: DepositNeeds) {}

  /** Asks for the deposits of before. The payment need not wait for them. */
  prepare(amount: number): ExpectedJam {
    const prepared = Promise.resolve();
    const jam: ExpectedJam = { amount, prepared, paidFrom: Infinity, hasCome: false };
    const answer = this.needs.newest().then((deposits) => {
      // A late answer may hold the jam of this very payment.
      if (performance.now() - jam.paidFrom > PATIENCE) return;
      jam.earlier = new Set(deposits.map(({ id }) => id));
      this.assign(deposits);
    });
    jam.prepared = withinLimit(() => answer, PATIENCE).catch(() => {});
    return jam;
  }

  /** The payment begins. Resolves if jam comes that can be of no other one. */
  expect(jam: ExpectedJam): Promise<undefined> {
    jam.payment = 'open';
    jam.paidFrom = performance.now();
    this.expected.push(jam);
    return new Promise((resolve) => this.follow(jam, () => resolve(undefined)));
  }

  /** The payment was taken, so the person knows already that its jam comes. */
  confirm(jam: ExpectedJam) {
    jam.payment = 'taken';
    this.unfollow(jam);
    if (this.leaveBalance) void this.look();
  }

  /**
   * The SDK says that nothing was paid. Payment apps also say so of somebody who has paid and comes
   * back by the phone's list of apps.
   */
  refuse(jam: ExpectedJam) {
    jam.payment = 'refused';
    afterInFront(REFUSED_PATIENCE, () => this.forget(jam));
  }

  private forget(jam: ExpectedJam) {
    this.expected = this.expected.filter((each) => each !== jam);
    this.followBalance();
  }

  /** Looks once, and not for long: it isn't certain whether the payment was taken. */
  async hasCome(jam: ExpectedJam): Promise<boolean> {
    if (jam.payment === 'open') jam.payment = undefined;
    const look = jam.prepared.then(() => this.look());
    await withinLimit(() => look, PATIENCE).catch(() => {});
    return jam.hasCome;
  }

  /** Looks until the jam comes, and tells of it. */
  follow(jam: ExpectedJam, tellOfIt: () => void) {
    jam.tellOfIt = tellOfIt;
    if (jam.hasCome) tellOfIt();
    this.followBalance();
  }

  unfollow(jam: ExpectedJam) {
    jam.tellOfIt = undefined;
    this.followBalance();
  }

  /** Nobody is there any more who would read of it. */
  close() {
    this.expected = [];
    this.followBalance();
  }

  private followBalance() {
    if (this.expected.some(({ earlier, tellOfIt }) => earlier && tellOfIt)) {
      this.leaveBalance ??= this.needs.onBalanceTold(() => void this.look());
      return;
    }
    this.callOffLook();
    this.leaveBalance?.();
    this.leaveBalance = undefined;
  }

  private async look() {
    try {
      this.assign(await this.needs.newest());
    } catch {
      this.callOffLook();
      if (this.leaveBalance) this.callOffLook = after(NEXT_LOOK, () => void this.look());
    }
  }

  private assign(deposits: readonly Deposit[]) {
    for (const { id, pointAmount } of deposits.toReversed()) {
      if (this.assigned.has(id)) continue;
      const waiting = this.expected.filter(
        ({ amount, earlier }) => amount === pointAmount && !earlier?.has(id),
      );
      const oldest = waiting.find(({ earlier }) => earlier);
      if (!oldest) continue;
      if (waiting.some(({ payment }) => payment === 'open')) {
        // Whose it is shows when the SDK has answered.
        if (waiting.length === 1) oldest.tellOfIt?.();
        continue;
      }
      const jam =
        waiting.find(({ payment }) => payment === 'taken') ??
        waiting.find(({ earlier, payment }) => earlier && payment !== 'refused') ??
        oldest;
      this.assigned.add(id);
      jam.hasCome = true;
      this.forget(jam);
      jam.tellOfIt?.();
    }
    this.followBalance();
  }
}
