import { useAuthUser } from '@/api/session/authState';
import type { GallerySection } from '@/ui/layout/GallerySection';

import { UserProfileHeader } from './components/UserProfileHeader';

function Header() {
  const user = useAuthUser();
  return <UserProfileHeader uid={user?.id} onPress={() => {}} />;
}

export const gallery: GallerySection[] = [{ title: 'UserProfileHeader', render: () => <Header /> }];
