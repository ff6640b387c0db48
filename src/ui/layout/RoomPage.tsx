import type { ReactNode } from 'react';

import { RoomText } from '@/ui/theme/pageText';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { AppearanceSafeArea } from './AppearanceSafeArea';

/** A screen in the colours of its chat room. */
export function RoomPage({ children }: { children: ReactNode }) {
  const { screen } = useThreadAppTheme();
  return (
    <RoomText>
      <AppearanceSafeArea style={{ backgroundColor: screen.background._10 }}>
        {children}
      </AppearanceSafeArea>
    </RoomText>
  );
}
