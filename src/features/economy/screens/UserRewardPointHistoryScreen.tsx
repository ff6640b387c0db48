import { fixedTexts } from '@/i18n/fixedTexts';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

export function UserRewardPointHistoryScreen() {
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={fixedTexts.economy.rewardHistories} leftComponent={<BackButton />} />
    </AppearanceSafeArea>
  );
}
