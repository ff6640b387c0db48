import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { RemoteConfigService, showableLanguages } from '../remote-config/RemoteConfigService';
import { legacyWalletApi } from '../retired/legacyWalletApi';
import { useAuthUserId } from '../session/authState';

/** The tickets with which a person may chat instead of paying jam. */
export type UserWallet = { ticketCount?: number };

export function useListenUserWallet() {
  const uid = useAuthUserId();
  return useQuery<UserWallet | null>({
    queryKey: queryKeys.userWallet(),
    queryFn: () => legacyWalletApi.getUserWallet({ userId: uid }),
    enabled: uid !== '',
  });
}

export function useChatTickets() {
  const { data } = useListenUserWallet();
  const currentTicketCount = data?.ticketCount ?? 0;
  return { currentTicketCount, isTicketAvailable: currentTicketCount > 0 };
}

export function useChatTicketStats() {
  const { currentTicketCount } = useChatTickets();
  return { currentTicketCount };
}

export function useChatTicketEnabled() {
  return {
    dailyRouletteShowableLanguages: showableLanguages(
      RemoteConfigService.dailyRouletteBannerShowableLanguages(),
      RemoteConfigService.showDailyRouletteBannerOnlyKoJaTwTh(),
    ),
  };
}
