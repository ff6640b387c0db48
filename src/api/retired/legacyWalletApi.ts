import { resolves, retired, returns } from './retired';

export const legacyWalletApi = retired({
  getUserWallet: resolves(null),
  listenUserWallet: returns(null),
  getNextChatTicketTransactions: resolves([]),
});
