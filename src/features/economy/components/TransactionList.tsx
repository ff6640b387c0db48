import dayjs from 'dayjs';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TransactionType, UserPointTransaction } from '@/api/points/contract';
import { useUserPointTransactionsBy } from '@/api/points/queries';
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { RecordList } from '@/ui/lists/RecordList';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type TransactionListProps = {
  transactionType: TransactionType;
  headerComponent: ReactElement;
};

const renderTransaction = (transaction: UserPointTransaction) => (
  <TransactionRow transaction={transaction} />
);

/** The jam that the person got, or spent. */
export function TransactionList({ transactionType, headerComponent }: TransactionListProps) {
  const uid = useAuthUserId();
  const { translations } = useTranslations();
  return (
    <RecordList
      {...useUserPointTransactionsBy({ uid, transactionType })}
      renderItem={renderTransaction}
      itemHeight={70}
      header={headerComponent}
      keepsHeader
      empty={translations['iapscreen.emptylist']}
    />
  );
}

function TransactionRow({ transaction }: { transaction: UserPointTransaction }) {
  const { tokens } = useAppearance();
  const { reason, createdAt, transactionType, pointAmount = 0 } = transaction;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <ThemedText variant="h14">{reason}</ThemedText>
        <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
          {dayjs(createdAt).format('YYYY.MM.DD HH:mm')}
        </ThemedText>
      </View>
      <ThemedText variant="h16" color={tokens['text-pink-primary']}>
        {`${transactionType === 'DEPOSIT' ? '+' : '-'}${pointAmount}`}
      </ThemedText>
      <SvgIcon name="jam" size={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  words: { flex: 1, gap: 4 },
});
