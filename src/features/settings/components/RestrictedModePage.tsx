import type { ComponentProps } from 'react';

import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { IconPage } from '@/ui/layout/IconPage';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

/** Each screen of the minor mode: a way back, and one thing to know or to do. */
export const RestrictedModePage = (page: ComponentProps<typeof IconPage>) => (
  <AppearanceSafeArea>
    <ScreenHeader leftComponent={<BackButton />} />
    <IconPage {...page} />
  </AppearanceSafeArea>
);
