/*
 * Leads a person from a view of the members into the room. Both ways end in join, which sends the
 * request under the global cover and then replaces this screen with the room. Members go there
 * directly, while others choose a role first, and without a choice nothing is sent.
 */
import { ChatbotSelectModal } from '@/dormant/shared/components/ChatbotSelectModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { BottomButton } from '@/ui/layout/BottomButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { useEnterGroupChatThreadMutation } from '../api/mutations';
import { useGroupChatThread, useListenMyGroupChatSessionByThreadId } from '../api/queries';
import { GroupChatMemberGrid } from '../components/GroupChatMemberGrid';
import { groupChatTexts } from '../texts';

const texts = groupChatTexts.entry;

/** Shows the members of a room to people who want to join it. */
export function GroupChatThreadEnterScreen() {
  const { threadId } = useScreenParams('GroupChatThreadEnter');
  const navigation = useScreenNavigation();
  const { coverWhile } = useGlobalLoading();
  const { show: askForRole } = useAsyncModal(ChatbotSelectModal);
  const { data: thread } = useGroupChatThread(threadId);
  // While this loads, a member looks like a stranger, because mySession is undefined for both. The
  // button stays disabled until then, so that no member is asked for a role again.
  const { data: mySession, isLoading } = useListenMyGroupChatSessionByThreadId(threadId);
  const { mutateAsync: enterThread } = useEnterGroupChatThreadMutation();

  // The chatbotId is undefined in two cases: for members, and for a chosen role that has no
  // character.
  async function join(chatbotId?: string) {
    const { id } = await coverWhile(() => enterThread({ threadId, chatbotId }));
    navigation.replace('GroupChatThread', { threadId: id });
  }

  async function enter() {
    // Members have already chosen their role.
    if (mySession) return join();
    const role = await askOrNull(askForRole({ title: texts.chooseRole }));
    // The test is on the role and not on its chatbotId. A role without a chatbotId is a valid
    // choice, but null means that nothing was chosen.
    if (role) await join(role.chatbotId);
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader title={texts.title} leftComponent={<BackButton />} />
      <GroupChatMemberGrid threadId={threadId} title={thread?.title} />
      <BottomButton disabled={isLoading} onPress={enter}>
        {texts.enter}
      </BottomButton>
    </AppearanceSafeArea>
  );
}
