import type { ComponentProps, ReactNode } from 'react';

import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useAppearance } from '@/ui/theme/useAppearance';

type WaitingFormPageProps = {
  /** The form consists of cards, which have a grey page behind them. */
  hasCards?: boolean;
  children: ReactNode;
} & Pick<ComponentProps<typeof ScreenHeader>, 'title' | 'unseenTitle'>;

/** The page of a form that isn't there yet. People can already go back. */
export function WaitingFormPage({ hasCards = false, children, ...header }: WaitingFormPageProps) {
  const { tokens } = useAppearance();
  return (
    <AppearanceSafeArea style={hasCards && { backgroundColor: tokens['base-grayscale-light'] }}>
      <ScreenHeader {...header} leftComponent={<BackButton />} />
      {children}
    </AppearanceSafeArea>
  );
}
