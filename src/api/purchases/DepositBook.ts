import { after } from '@/platform/after';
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
  /** What the SDK says of the payment: nothing yet, or that it was taken. Else it is unclear. */
  payment?: 'open' | 'taken';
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

/**
 * Finds out from the deposits of a person which payments were taken. One deposit is the jam of one
 * payment: of one that was certainly taken, else of the oldest that still waits for such an amount.
 */
export class DepositBook {
  private expected: ExpectedJam[] = [];
  private readonly assigned = new Set<string>();
  private leaveBalance?: () => void;
  private callOffLook = () => {};

  constructor(private readonly needs: DepositNeeds) {}

  /** Asks for the deposits of before. The payment need not wait for them. */
  prepare(amount: number): ExpectedJam {
    const jam: ExpectedJam = { amount, prepared: Promise.resolve(), hasCome: false };
    const askedAt = Date.now();
    const answer = this.needs.newest().then((deposits) => {
      // A late answer may hold the jam of this very payment.
      if (this.expected.includes(jam) && Date.now() - askedAt > PATIENCE) return;
      jam.earlier = new Set(deposits.map(({ id }) => id));
      this.assign(deposits);
    });
    jam.prepared = withinLimit(() => answer, PATIENCE).catch(() => {});
    return jam;
  }

  /** The payment begins. */
  expect(jam: ExpectedJam) {
    jam.payment = 'open';
    this.expected.push(jam);
  }

  /** The payment was taken, so the person knows already that its jam comes. */
  confirm(jam: ExpectedJam) {
    jam.payment = 'taken';
    if (this.leaveBalance) void this.look();
  }

  /** The payment was refused: what comes now belongs to another. */
  forget(jam: ExpectedJam) {
    this.expected = this.expected.filter((each) => each !== jam);
  }

  /** Looks once, and not for long: the SDK does not say whether the payment was taken. */
  async hasCome(jam: ExpectedJam): Promise<boolean> {
    jam.payment = undefined;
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
      // Whose it is shows when the SDK has answered.
      if (!oldest || waiting.some(({ payment }) => payment === 'open')) continue;
      const jam = waiting.find(({ payment }) => payment === 'taken') ?? oldest;
      this.assigned.add(id);
      jam.hasCome = true;
      this.forget(jam);
      jam.tellOfIt?.();
    }
    this.followBalance();
  }
}
