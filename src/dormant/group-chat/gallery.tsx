/*
 * Provides the gallery with samples of group members, drawn for the signed-in person and one fixed
 * character.
 */
import { useAuthUser } from '@/api/session/authState';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';

import { GroupChatSessionIconAndName } from './components/GroupChatSessionIconAndName';
import { MemberFace } from './components/MemberFace';

function Members() {
  const user = useAuthUser();
  // Without a signed-in person the id is undefined, and the third face then falls back to the
  // plain character.
  const person = { userId: user?.id };
  const character = { chatbotId: 'sorrel' };
  return (
    <>
      <Sample name="a person, a character, a person who plays one" isRow>
        <MemberFace {...person} size={44} />
        <MemberFace {...character} size={44} />
        <MemberFace {...person} {...character} size={44} />
      </Sample>
      <Sample name="with their names" isRow>
        <GroupChatSessionIconAndName session={person} showName />
        <GroupChatSessionIconAndName session={character} showName />
      </Sample>
    </>
  );
}

/**
 * Members is rendered as a component, because it calls a hook.
 */
export const gallery: GallerySection[] = [
  { title: 'Members of a group', render: () => <Members /> },
];
