import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';

import { UserPointButton } from './UserPointButton';

const Balance = () => (
  <Sample name="balance" isRow>
    <UserPointButton onPress={() => {}} />
  </Sample>
);

export const gallery: GallerySection[] = [{ title: 'Wallet', render: () => <Balance /> }];
