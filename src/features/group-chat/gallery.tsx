import { useAuthUser } from '@/api/session/authState';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';

import { MemberFace } from './components/MemberFace';

function Faces() {
  const user = useAuthUser();
  return (
    <Sample name="a person, a character, a person who plays one" isRow>
      <MemberFace userId={user?.id} size={44} />
      <MemberFace chatbotId="sorrel" size={44} />
      <MemberFace chatbotId="sorrel" userId={user?.id} size={44} />
    </Sample>
  );
}

export const gallery: GallerySection[] = [{ title: 'MemberFace', render: () => <Faces /> }];
