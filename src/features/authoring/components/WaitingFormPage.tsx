import type { ComponentProps, ReactNode } from 'react';

import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

type WaitingFormPageProps = { children: ReactNode } & Pick<
  ComponentProps<typeof ScreenHeader>,
  'title' | 'unseenTitle'
>;

/** The page of a form that isn't there yet. People can already go back. */
export const WaitingFormPage = ({ children, ...header }: WaitingFormPageProps) => (
  <AppearanceSafeArea>
    <ScreenHeader {...header} leftComponent={<BackButton />} />
    {children}
  </AppearanceSafeArea>
);
