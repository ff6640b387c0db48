import { ScrollView, StyleSheet, View } from 'react-native';

import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { Divider } from '@/ui/layout/Divider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { legible } from '@/ui/theme/legible';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useDeleteChatbotEventMutation } from '../api/chatbot-events/mutations';
import { useChatbotEvent } from '../api/chatbot-events/queries';
import { inStoryRoom } from '../components/inStoryRoom';
import { eventKinds } from '../eventKinds';

function ChatbotEventDetail() {
  const { chatbotEvent } = useScreenParams('ChatbotEventDetail');
  const { data: event = chatbotEvent } = useChatbotEvent({
    chatbotEventId: chatbotEvent?.id ?? '',
  });
  if (event) return <EventPage event={event} />;
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <CustomActivityIndicator loading absoluteFill={false} style={styles.waiting} />
    </AppearanceSafeArea>
  );
}

function EventPage({ event }: { event: ChatbotEvent }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const close = useCloseScreen();
  const confirm = useConfirm();
  const userId = useAuthUserId();
  const { id: chatbotEventId, chatbotId, scope } = event;
  const { data: chatbot } = useChatbotById({ chatbotId });
  const { mutateAsync: deleteEvent } = useDeleteChatbotEventMutation();

  const canManage = userId === event.uid || userId === chatbot?.uid;
  const kind = eventKinds[scope];

  const edit = () =>
    navigation.navigate('ChatbotEventEditor', {
      chatbotId,
      defaultData: event,
      scope,
      mode: 'update',
    });

  async function remove() {
    const isMeant = await confirm({
      title: translations['app.ChatbotEventDetailScreen.modal.delete.title'],
      description: translations['app.ChatbotEventDetailScreen.modal.delete.description'],
      confirmTitle: translations.remove,
      isDestructive: true,
    });
    if (!isMeant) return;
    await deleteEvent({ chatbotId, chatbotEventId });
    close();
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={<BackButton />}
        rightComponent={
          canManage && (
            <View style={styles.actions}>
              <IconButton
                name="pencil"
                label={translations['ui.edit']}
                variant="naked"
                size={20}
                onPress={edit}
              />
              <IconButton
                name="trash"
                label={translations['button.delete']}
                variant="naked"
                size={20}
                onPress={remove}
              />
            </View>
          )
        }
      />
      <ScrollView contentContainerStyle={styles.page}>
        {(scope === 'PUBLIC' || canManage) && (
          <View style={styles.badge}>
            <SvgIcon name={kind.icon} size={20} color={tokens[kind.color]} />
            <ThemedText
              variant="Hd12"
              color={legible(tokens[kind.color], tokens['base-grayscale-background'])}
            >
              {translations[kind.title]}
            </ThemedText>
          </View>
        )}
        <ThemedText variant="Bd14" color={tokens['text-grayscale-tertiary']}>
          {event.timeline}
        </ThemedText>
        <ThemedText role="heading" variant="Hd16">
          {event.title}
        </ThemedText>
        <Divider height={2} />
        <ThemedText variant="Bd14">{event.description}</ThemedText>
      </ScrollView>
    </AppearanceSafeArea>
  );
}

export const ChatbotEventDetailScreen = inStoryRoom(ChatbotEventDetail);

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  actions: { flexDirection: 'row', gap: 15 },
  page: { gap: 12, padding: 20, paddingBottom: 40 },
  badge: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6 },
});
