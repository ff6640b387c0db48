/*
 * Takes a room name from a form, asks two questions one after the other, and then creates the
 * room. A press on the button first runs the form's rules, then asks for a role, then asks for
 * confirmation, and only after both answers sends the request under the global cover. A question
 * without an answer ends the run before any request, and the typed name stays in the form.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { ChatbotSelectModal } from '@/dormant/shared/components/ChatbotSelectModal';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { FormField } from '@/ui/forms/FormField';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { BottomButton } from '@/ui/layout/BottomButton';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { useCreateGroupChatThread } from '../api/mutations';
import { GroupChatLimits } from '../GroupChatLimits';
import { groupChatTexts } from '../texts';

const texts = groupChatTexts.creation;

/** Creates a room with a name. The person chooses the character that they play there. */
export function GroupChatCreateScreen() {
  const navigation = useScreenNavigation();
  const { coverWhile } = useGlobalLoading();
  const nickname = useAuthUser()?.nickname;
  const { show: askForRole } = useAsyncModal(ChatbotSelectModal);
  const { show: ask } = useAsyncModal(AgreeModal);
  const { mutateAsync: createThread } = useCreateGroupChatThread();
  // Mode 'all' checks the rules on change and on blur, so a broken rule can show before the first
  // press on the button.
  const form = useForm({ mode: 'all', defaultValues: { title: '' } });

  const create = form.handleSubmit(async ({ title }) => {
    const role = await askOrNull(askForRole({ title: groupChatTexts.entry.chooseRole }));
    if (!role) return;
    // A role without a chatbotId means that people play as themselves, so the question names them
    // by their nickname. The || also catches an empty nickname, which then becomes '본인'.
    const name = role.chatbotId ? role.chatbot?.name : nickname || texts.oneself;
    const question = {
      title: texts.question,
      desc: fillPlaceholders(texts.roleQuestion, { name }),
    };
    if (!(await askOrNull(ask(question)))) return;
    // When people play as themselves, chatbotId is left out of the request altogether, because
    // spreading a falsy value adds no key.
    const { groupChatThreadId } = await coverWhile(() =>
      createThread({ title, ...(role.chatbotId && { chatbotId: role.chatbotId }) }),
    );
    // Replacing takes this screen off the stack, so going back from the new room doesn't lead to
    // the filled form.
    navigation.replace('GroupChatThread', { threadId: groupChatThreadId });
  });

  return (
    <AppearanceSafeArea>
      <ScreenHeader title={texts.title} leftComponent={<BackButton />} />
      <FormScroll contentContainerStyle={styles.page}>
        <FormField
          control={form.control}
          name="title"
          label={texts.name}
          placeholder={texts.nameMissing}
          limit={GroupChatLimits.roomName}
          limitMessage={texts.nameTooLong}
          rules={{ required: texts.nameMissing }}
        />
      </FormScroll>
      <BottomButton onPress={() => create()}>{texts.title}</BottomButton>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 } });
