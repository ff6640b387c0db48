import { randomUUID } from 'node:crypto';

import { now } from './clock';
import { records, save } from './records';

export const spendable = (userId: string): number =>
  records('user-points').get(userId)?.amount ?? 0;

/** Takes jam from a balance and notes it in the person's history. */
export function spend(userId: string, amount: number, reason: string) {
  if (!amount) return;
  save('user-points', { id: userId, amount: Math.max(0, spendable(userId) - amount) });
  save('user-point-transactions', {
    id: randomUUID(),
    userId,
    transactionType: 'WITHDRAWAL',
    pointAmount: amount,
    reason,
    createdAt: now(),
  });
}
