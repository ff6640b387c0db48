import type { ReactNode } from 'react';

import { isDark } from '@/ui/theme/legible';
import { RoomText } from '@/ui/theme/pageText';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { AppearanceSafeArea } from './AppearanceSafeArea';
import { useLightStatusSigns } from './useLightStatusSigns';

type RoomPageProps = {
  reachesDown?: boolean;
  children: ReactNode;
};

/** A screen in the colours of its chat room. */
export function RoomPage({ reachesDown, children }: RoomPageProps) {
  const { screen } = useThreadAppTheme();
  useLightStatusSigns(isDark(screen.background._10));
  return (
    <RoomText>
      <AppearanceSafeArea
        reachesDown={reachesDown}
        style={{ backgroundColor: screen.background._10 }}
      >
        {children}
      </AppearanceSafeArea>
    </RoomText>
  );
}
