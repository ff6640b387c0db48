/*
 * Shows a header with the title from `economyTexts` and a back button, and reads neither data nor
 * route params.
 */
import { economyTexts } from '@/features/economy/texts';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

export function UserRewardPointHistoryScreen() {
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={economyTexts.shop.rewardHistories} leftComponent={<BackButton />} />
    </AppearanceSafeArea>
  );
}
