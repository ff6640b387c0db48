/*
 * Shows the chat tickets as one list with a header that holds the banner, the totals and the tabs.
 * The chosen tab lives in the route params and not in component state. A press on a tab writes the
 * param, the screen renders again, and the tabs and the list both read the new value.
 */
import { StyleSheet, View } from 'react-native';

import { useDailyCheckInOperation } from '@/api/rewards/roulette';
import { LeftTitle } from '@/features/economy/components/LeftTitle';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { TabSwitch } from '@/ui/layout/TabSwitch';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ChatTicketBanner } from '../components/ChatTicketBanner';
import { ChatTicketStats } from '../components/ChatTicketStats';
import { ChatTicketTransactionList } from '../components/ChatTicketTransactionList';

/**
 * The constant tuple keeps the exact names as types. Each name is both a value of
 * `transactionType` and the end of a translation key, so a new tab also needs a text such as
 * `chatticketscreen.DEPOSIT`.
 */
const tabs = ['DEPOSIT', 'WITHDRAWAL'] as const;

/**
 * The chat tickets of the person, and how they got and used them. Replies cost tickets first, and
 * jam only after that.
 */
export function ChatTicketsScreen() {
  // The screen can open without params: `?? {}` covers a missing object, and the default covers a
  // missing field.
  const { transactionType = 'DEPOSIT' } = useScreenParams('ChatTickets') ?? {};
  const { data: campaign } = useDailyCheckInOperation();
  const navigation = useScreenNavigation();
  const { translations } = useTranslations();
  const { tokens, mode } = useAppearance();

  // This goes to the list as its `headerComponent` instead of standing above it. The roulette
  // banner is left out until the campaign has loaded with `rouletteEnabled` set.
  const header = (
    <View style={styles.header}>
      <ThemedText variant="Bd14" color={tokens['text-grayscale-tertiary']}>
        {translations['app.chat.ticket.description']}
      </ThemedText>
      {campaign?.rouletteEnabled && <ChatTicketBanner />}
      <ChatTicketStats />
      <TabSwitch
        tabs={tabs}
        activated={transactionType}
        onPressTab={(tab) => navigation.setParams({ transactionType: tab })}
        tabNameTransform={(tab) => translations[`chatticketscreen.${tab}`]}
        animationDuration={0}
        theme={mode}
      />
    </View>
  );
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={<LeftTitle>{translations['app.chat-ticket.screen.header']}</LeftTitle>}
      />
      <ChatTicketTransactionList transactionType={transactionType} headerComponent={header} />
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20, paddingHorizontal: 20, paddingBottom: 20 },
});
