import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fixedTexts } from '@/i18n/fixedTexts';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';

import { IAPList } from '../components/IAPList';
import { IAPScreenHeader, type ShopTab } from '../components/IAPScreenHeader';
import { TransactionList } from '../components/TransactionList';

/** The jam shop, with what the person got and spent. */
export function IAPScreen() {
  const [tab, setTab] = useState<ShopTab>('jamchargetab');
  const header = <IAPScreenHeader activatedTab={tab} onPressTab={setTab} />;
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={
          <View style={styles.title}>
            <BackButton />
            <ThemedText role="heading" variant="h20">
              {fixedTexts.economy.shop}
            </ThemedText>
          </View>
        }
      />
      {tab === 'jamchargetab' ? (
        <IAPList headerComponent={header} />
      ) : (
        <TransactionList
          transactionType={tab === 'receivelisttab' ? 'DEPOSIT' : 'WITHDRAWAL'}
          headerComponent={header}
        />
      )}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
