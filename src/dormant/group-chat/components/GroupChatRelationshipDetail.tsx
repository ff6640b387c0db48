/*
 * Shows one card per session with the member's face, name and role, either as text or as a field
 * to edit. The component is controlled: the roles come from the parent as a record by session id,
 * and each keystroke goes back through onChangeRole with that id, so an edit is visible once the
 * parent passes the new record. Saving and leaving the edit mode are up to the parent. A role over
 * the limit is marked but neither cut nor held back.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GroupChatSession } from '@/api/group-chats/records';
import { UserName } from '@/dormant/shared/components/UserName';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { Input } from '@/ui/controls/Input';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ThemedText } from '@/ui/text/ThemedText';
import { Typography } from '@/ui/text/typography';
import { useAppearance } from '@/ui/theme/useAppearance';

import { GroupChatLimits } from '../GroupChatLimits';
import { groupChatTexts } from '../texts';
import { GroupChatSessionIconAndName } from './GroupChatSessionIconAndName';

const texts = groupChatTexts.roles;

type GroupChatRelationshipDetailProps = {
  /**
   * One card is drawn for each entry, in this order. The ids have to be unique, since they are the
   * React keys and also the keys of the roles.
   */
  sessions: readonly GroupChatSession[];
  /** The roles by the ids of the sessions. */
  roles: Readonly<Record<string, string>>;
  isEditMode: boolean;
  /**
   * Called with the whole new text on each change, even if it is too long. The parent has to check
   * the length itself before it uses the roles.
   */
  onChangeRole: (sessionId: string, role: string) => void;
};

/** Shows the roles that the members of a room have for each other. */
export function GroupChatRelationshipDetail({
  sessions,
  roles,
  isEditMode,
  onChangeRole,
}: GroupChatRelationshipDetailProps) {
  const { tokens } = useAppearance();
  // A session without an entry in roles gets an empty string. That keeps the input controlled from
  // the start, and shows the "none" text outside the edit mode.
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <ThemedText variant="p14" color={tokens['text-grayscale-secondary']} style={styles.hint}>
        {texts.hint}
      </ThemedText>
      {sessions.map((session) => (
        <RoleCard
          key={session.id}
          session={session}
          role={roles[session.id] ?? ''}
          isEditMode={isEditMode}
          onChange={(role) => onChangeRole(session.id, role)}
        />
      ))}
    </FormScroll>
  );
}

type RoleCardProps = {
  session: GroupChatSession;
  role: string;
  isEditMode: boolean;
  onChange: (role: string) => void;
};

function RoleCard({ session, role, isEditMode, onChange }: RoleCardProps) {
  // Both ids can be set if a person plays a character. The card then carries the name of the
  // character.
  const { chatbotId, userId } = session;
  const { tokens } = useAppearance();
  // Links the name to the input: the name gets this id and the input refers to it by
  // aria-labelledby. So a screen reader can tell the fields apart, though they all have the same
  // placeholder. useId gives each card its own id.
  const nameId = useId();
  // A role of exactly the permitted length is fine, and one character more turns the line under
  // the field into the error colour.
  const isTooLong = role.length > GroupChatLimits.role;
  const line = tokens[isTooLong ? 'base-status-error' : 'base-grayscale-medium'];
  // The input is unstyled, so its visible frame is the single bottom line from containerStyle,
  // coloured by isTooLong. Outside the edit mode an empty role is replaced by a text in the
  // placeholder colour, so that it doesn't look like a real role.
  return (
    <View style={[styles.card, { borderColor: tokens['base-grayscale-light'] }]}>
      <GroupChatSessionIconAndName session={session} size={50} />
      <View style={styles.words}>
        {chatbotId ? (
          <ChatbotName id={nameId} chatbotId={chatbotId} variant="h16" />
        ) : (
          <UserName id={nameId} userId={userId} variant="h16" />
        )}
        {isEditMode ? (
          <>
            <Input
              multiline
              aria-labelledby={nameId}
              placeholder={texts.placeholder}
              value={role}
              onChangeText={onChange}
              status="unstyled"
              size="unstyled"
              isWrong={isTooLong}
              containerStyle={[styles.field, { borderColor: line }]}
              style={Typography.p16}
            />
            <LengthCounter length={role.length} limit={GroupChatLimits.role} form="spaced" />
          </>
        ) : (
          <ThemedText variant="p16" color={role ? undefined : tokens['text-grayscale-placeholder']}>
            {role || texts.none}
          </ThemedText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: 20, paddingTop: 0 },
  hint: { marginBottom: 10 },
  card: { flexDirection: 'row', gap: 14, padding: 14, borderWidth: 1, borderRadius: 12 },
  words: { flex: 1, gap: 6 },
  field: { paddingHorizontal: 0, paddingVertical: 6, borderBottomWidth: 1 },
});
