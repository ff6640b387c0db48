/*
 * Lays the roles typed here over the roles stored with the room, and writes the merged map back as
 * a whole. The typed part holds only the changes, by session id, and the merge is made anew on
 * each render, so the view and the save work with the same roles. One header button starts the
 * editing and then saves, and it is disabled while the room or its members are missing. A failed
 * save keeps the edit mode and the typed text, so the person can try again.
 */
import { useState } from 'react';

import { isRetired } from '@/api/client/ApiError';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { MissingPage } from '@/ui/lists/MissingPage';
import { useToast } from '@/ui/toasts/useToast';

import { useUpdateGroupChatThread } from '../api/mutations';
import { useGroupChatSessionsByThreadId, useGroupChatThread } from '../api/queries';
import { GroupChatRelationshipDetail } from '../components/GroupChatRelationshipDetail';
import { GroupChatLimits } from '../GroupChatLimits';
import { groupChatTexts } from '../texts';

const texts = groupChatTexts.roles;

/** Shows the roles that the members of a room have for each other. Every member can change them. */
export function GroupChatRelationshipScreen() {
  const { groupChatId } = useScreenParams('GroupChatRelationship');
  const { translations } = useTranslations();
  const toast = useToast();
  const { coverWhile } = useGlobalLoading();
  // After a retired error this can stay without data and still not count as missing. The detail
  // then gets an empty list.
  const members = useGroupChatSessionsByThreadId(groupChatId);
  const room = useGroupChatThread(groupChatId);
  /**
   * The data that this screen still needs. Without the room, saving would delete the roles that
   * others have written.
   */
  const missing = [room, members].find(
    ({ data, error }) => data === undefined && !isRetired(error),
  );
  const { mutateAsync: updateThread } = useUpdateGroupChatThread();
  const [isEditMode, setEditMode] = useState(false);
  /** Only the roles that were typed here. So saving keeps what others have written in the meantime. */
  const [typed, setTyped] = useState<Readonly<Record<string, string>>>({});
  useLeaveQuestion(isEditMode, { title: texts.unfinished });

  // The typed roles win because they are spread last. Stored { a: 'friend', b: 'boss' } and typed
  // { b: '' } give { a: 'friend', b: '' }, and save then leaves out b.
  const roles = { ...room.data?.relationships, ...typed };

  function edit() {
    // Drops what an earlier edit has left, so that it doesn't cover roles that others have changed
    // since.
    setTyped({});
    setEditMode(true);
  }

  async function save() {
    // An emptied role is left out of the map. This is how a role is removed, since the request
    // carries the whole map.
    const written = Object.entries(roles).filter(([, role]) => role !== '');
    // One role that is too long stops the whole save before the request, and the edit mode stays
    // on. A length equal to the limit passes.
    if (written.some(([, role]) => role.length > GroupChatLimits.role)) return;
    try {
      const relationships = Object.fromEntries(written);
      await coverWhile(() =>
        updateThread({ groupChatThreadId: groupChatId, data: { relationships } }),
      );
      // The typed roles are not cleared here, so the saved state stays visible even before the
      // room is loaded again.
      setEditMode(false);
    } catch (error) {
      toast.showError(error, { message: texts.failed });
    }
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={texts.title}
        leftComponent={<BackButton />}
        rightComponent={
          <Button size="M" disabled={missing !== undefined} onPress={isEditMode ? save : edit}>
            {translations[isEditMode ? 'complete' : 'ui.edit']}
          </Button>
        }
      />
      {missing ? (
        <MissingPage error={missing.error} refetch={missing.refetch} />
      ) : (
        <GroupChatRelationshipDetail
          sessions={members.data ?? []}
          roles={roles}
          isEditMode={isEditMode}
          onChangeRole={(sessionId, role) =>
            setTyped((before) => ({ ...before, [sessionId]: role }))
          }
        />
      )}
    </AppearanceSafeArea>
  );
}
