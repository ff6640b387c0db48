export const walletQueryKeys = {
  chatTicketHistories: (by: { transactionType?: string }) => ['chatTicketHistories', by],
};
