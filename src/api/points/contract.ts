import type { Done } from '../client/contract';

export type UserPoint = { id?: string; amount: number };

export type PointTransactionType = 'DEPOSIT' | 'WITHDRAWAL';

export type UserPointTransaction = {
  id: string;
  transactionType: PointTransactionType;
  pointAmount: number;
  reason: string;
  createdAt: number;
};

export type PointContract = {
  'GET /user-points': { answer: UserPoint };
  'GET /user-point-transactions': {
    query: { uid: string; transactionType: PointTransactionType; from: number; size: number };
    answer: { userPointTransactions: UserPointTransaction[] };
  };
  'POST /user-points/invitation': { body: { invitationCode: string }; answer: Done };
};
