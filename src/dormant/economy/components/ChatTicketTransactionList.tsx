/*
 * Connects the paged ticket history to the general record list and draws each entry as a
 * transaction row with a ticket as its unit. The caller chooses the kind of transaction and
 * supplies the header.
 */
import type { ReactElement } from 'react';

import type { PointTransactionType } from '@/api/points/contract';
import { useInfiniteChatTicketHistory } from '@/api/wallet/queries';
import type { ChatTicketTransaction } from '@/api/wallet/records';
import { TransactionRow } from '@/features/economy/components/TransactionRow';
import { useTranslations } from '@/i18n/useTranslations';
import { RecordList } from '@/ui/lists/RecordList';

import { TicketIcon } from './TicketIcon';

type ChatTicketTransactionListProps = {
  transactionType: PointTransactionType;
  headerComponent: ReactElement;
};

/**
 * The whole record is spread into the row, so its field names have to match the row's props.
 */
const renderTransaction = (transaction: ChatTicketTransaction) => (
  <TransactionRow {...transaction} unit={<TicketIcon size={24} />} />
);

/** The tickets that the person has got or used. */
export function ChatTicketTransactionList({
  transactionType,
  headerComponent,
}: ChatTicketTransactionListProps) {
  const { translations } = useTranslations();
  // Props after the spread win over fields of the same name in the query result.
  return (
    <RecordList
      {...useInfiniteChatTicketHistory({ transactionType })}
      renderItem={renderTransaction}
      itemHeight={70}
      header={headerComponent}
      keepsHeader
      empty={translations['iapscreen.emptylist']}
    />
  );
}
