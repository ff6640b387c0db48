/*
 * Lists the members of a room in two columns, under a header that shows the owner. One query by
 * thread id feeds both parts: the owner is picked out of the sessions for the header, and the full
 * list goes to RecordList, so the owner appears a second time among the members. RecordList also
 * gets the error and the refetch function of that query. Each cell shows a character, a person, or
 * a character with its player in brackets, depending on which ids the session has.
 */
import { StyleSheet, View } from 'react-native';

import { type GroupChatSession, isCharacterSession } from '@/api/group-chats/records';
import { UserName } from '@/dormant/shared/components/UserName';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { RecordList } from '@/ui/lists/RecordList';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

import { useGroupChatSessionsByThreadId } from '../api/queries';
import { groupChatTexts } from '../texts';
import { MemberFace } from './MemberFace';

type GroupChatMemberGridProps = {
  threadId: string;
  /** Shown above the owner, if the header of the screen has no title. */
  title?: string;
};

/**
 * Defined outside the component, so that the list gets the same function on each render and isn't
 * given a reason to draw its rows again.
 */
const renderMember = (session: GroupChatSession) => <Member session={session} />;

/** The owner of a room, and all of its members. */
export function GroupChatMemberGrid({ threadId, title }: GroupChatMemberGridProps) {
  const { data: sessions, error, refetch } = useGroupChatSessionsByThreadId(threadId);
  // Undefined until the sessions have loaded, and also if no session has the owner role. The
  // header is drawn anyway, with an undefined user id for the face and the name.
  const owner = sessions?.find(({ role }) => role === 'owner');
  return (
    <RecordList
      items={sessions}
      error={error}
      refresh={refetch}
      renderItem={renderMember}
      columns={2}
      itemHeight={56}
      header={
        <View style={styles.header}>
          {title ? (
            <ThemedText variant="h16" style={styles.title}>
              {title}
            </ThemedText>
          ) : null}
          <ThemedText variant="h16">{groupChatTexts.members.owner}</ThemedText>
          <View style={styles.member}>
            <MemberFace userId={owner?.userId} />
            <UserName userId={owner?.userId} style={styles.name} />
          </View>
          <ThemedText variant="h16">{groupChatTexts.members.all}</ThemedText>
        </View>
      }
    />
  );
}

function Member({ session }: { session: GroupChatSession }) {
  const { chatbotId } = session;
  // The user id of a character session is left out, so such a member is shown as the character
  // alone. If both ids remain, a person plays the character, and the cell reads like "Character
  // (Person)".
  const userId = isCharacterSession(session) ? undefined : session.userId;
  return (
    <View style={styles.member}>
      <MemberFace chatbotId={chatbotId} userId={userId} />
      {chatbotId && userId ? (
        <ThemedText variant="p14" color={Palette.base._50} numberOfLines={2} style={styles.name}>
          <ChatbotName chatbotId={chatbotId} color={Palette.base._50} /> (
          <UserName userId={userId} color={Palette.base._50} />)
        </ThemedText>
      ) : chatbotId ? (
        <ChatbotName chatbotId={chatbotId} numberOfLines={2} style={styles.name} />
      ) : (
        <UserName userId={userId} numberOfLines={2} style={styles.name} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 5, paddingBottom: 12 },
  title: { paddingVertical: 8, textAlign: 'center' },
  member: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46 },
  name: { flexShrink: 1 },
});
