/*
 * Draws the face of a member and, if asked, the name below it. The character comes before the
 * person in both, so the two can't show different members.
 */
import { StyleSheet, View } from 'react-native';

import type { GroupChatSession } from '@/api/group-chats/records';
import { UserName } from '@/dormant/shared/components/UserName';
import { ChatbotName } from '@/entities/character/ChatbotName';

import { MemberFace } from './MemberFace';

type GroupChatSessionIconAndNameProps = {
  /**
   * Just the two ids are needed, so a caller without a full session can pass a small object.
   */
  session: Pick<GroupChatSession, 'chatbotId' | 'userId'>;
  size?: number;
  showName?: boolean;
};

/** A member of a room. A person who plays a character is shown with the character's name. */
export function GroupChatSessionIconAndName({
  session: { chatbotId, userId },
  size = 30,
  showName = false,
}: GroupChatSessionIconAndNameProps) {
  const name = { variant: 'p14', style: styles.name } as const;
  // The user id is withheld if there is a character, so MemberFace gets a single identity.
  return (
    <View style={styles.member}>
      <MemberFace chatbotId={chatbotId} userId={chatbotId ? undefined : userId} size={size} />
      {showName &&
        (chatbotId ? (
          <ChatbotName chatbotId={chatbotId} {...name} />
        ) : (
          <UserName userId={userId} {...name} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  member: { alignItems: 'center', gap: 4 },
  name: { textAlign: 'center' },
});
