export const pointQueryKeys = {
  userPoint: (id: string) => ['userPoint', id],
  userPointTransactions: (by: { uid: string; transactionType: string; languageCode: string }) => [
    'userPointTransactions',
    by,
  ],
};
