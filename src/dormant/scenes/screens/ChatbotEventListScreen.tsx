import { ScrollView, StyleSheet, View } from 'react-native';

import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import type { ChatbotScope } from '@/api/chatbots/contract';
import { BackgroundStory } from '@/entities/character/BackgroundStory';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { ButtonRow } from '@/ui/controls/ButtonRow';
import { IconButton } from '@/ui/controls/IconButton';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { ChatbotEventListItem } from '../components/ChatbotEventListItem';
import { EventButton } from '../components/EventButton';
import { inStoryRoom } from '../components/inStoryRoom';
import { eventKinds } from '../eventKinds';
import { useChatbotEvents } from '../hooks/useChatbotEvents';
import { useRoomEvents } from '../hooks/useRoomEvents';

function ChatbotEventList() {
  const { chatbotId, threadId } = useScreenParams('ChatbotEventList');
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const toast = useToast();
  const { show: showMenu } = useAsyncModal(MenuModal);
  const { events, isLoading, isChatbotOwner } = useChatbotEvents(chatbotId);
  const { appliesToRoom, chooseFrom } = useRoomEvents(threadId);

  const ownScopes: ChatbotScope[] = isChatbotOwner ? ['PUBLIC', 'PRIVATE'] : ['PRIVATE'];
  const filledScopes = (['PUBLIC', 'PRIVATE'] as const).filter((scope) => events[scope].length > 0);
  const sortableScopes = ownScopes.filter((scope) => events[scope].length > 0);

  function add(scope: ChatbotScope) {
    const { countLimit } = eventKinds[scope];
    if (events[scope].length < countLimit) {
      return navigation.navigate('ChatbotEventEditor', { chatbotId, mode: 'create', scope });
    }
    return toast.show({
      message: fillPlaceholders(translations['app.chatboteventlist.limit.toast'], {
        PRIVATE_CHATBOT_EVENT_COUNT_LIMIT: countLimit,
      }),
    });
  }

  const showOrders = () =>
    showMenu({
      menuItems: sortableScopes.map((scope) => ({
        title: translations[eventKinds[scope].title],
        onPress: () =>
          navigation.navigate('ChatbotEventReorderScreen', {
            chatbotId,
            type: scope === 'PUBLIC' ? 'public' : 'private',
          }),
      })),
    });

  const showSettings = () =>
    showMenu({
      menuItems: [
        {
          title: translations['app.ChatbotEventDetailScreen.options.chatRoomEvent'],
          onPress: () => chooseFrom([...events.PUBLIC, ...events.PRIVATE]),
        },
        {
          title: translations['app.ChatbotEventDetailScreen.options.order'],
          onPress: showOrders,
          isHidden: sortableScopes.length === 0,
        },
      ],
    });

  const canOpen = ({ scope, isHidden }: ChatbotEvent) =>
    scope === 'PRIVATE' || !isHidden || isChatbotOwner;

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['app.ChatbotEventListScreen.Title']}
        leftComponent={<BackButton />}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.block}>
          <BackgroundStory chatbotId={chatbotId} numberOfLines={4} emptyStyle={styles.noStory} />
        </View>
        <View style={styles.block}>
          <View style={styles.title}>
            <View style={styles.heading}>
              <ThemedText role="heading" aria-level={2} variant="Hd18">
                {translations['app.ChatbotEventListScreen.event']}
              </ThemedText>
              <IconButton
                name="setting"
                label={translations['ui.options']}
                variant="naked"
                size={20}
                onPress={showSettings}
              />
            </View>
            <ThemedText variant="Bd12" color={tokens['text-grayscale-tertiary']}>
              {translations['app.ChatbotEventListScreen.event.description']}
            </ThemedText>
          </View>
          <ButtonRow>
            {ownScopes.map((scope) => (
              <EventButton
                key={scope}
                title={translations[eventKinds[scope].title]}
                eventCount={events[scope].length}
                eventLimit={eventKinds[scope].countLimit}
                rightIcon={eventKinds[scope].icon}
                rightIconColor={tokens[eventKinds[scope].color]}
                isChatbotOwner={isChatbotOwner}
                onPress={() => add(scope)}
              />
            ))}
          </ButtonRow>
        </View>
        {filledScopes.map((scope) => (
          <View key={scope} style={styles.block}>
            <ThemedText role="heading" aria-level={2} variant="Hd14">
              {translations[eventKinds[scope].title]}
            </ThemedText>
            {events[scope].map((event) => (
              <ChatbotEventListItem
                key={event.id}
                item={event}
                handlePressItem={
                  canOpen(event)
                    ? () => navigation.navigate('ChatbotEventDetail', { chatbotEvent: event })
                    : undefined
                }
                rightComponent={
                  appliesToRoom(event) && (
                    <ThemedText variant="Hd12" color={tokens['text-grayscale-secondary']}>
                      {translations['app.ChatbotEventDetailScreen.label.applied']}
                    </ThemedText>
                  )
                }
              />
            ))}
          </View>
        ))}
        {filledScopes.length === 0 && !isLoading && (
          <View style={[styles.empty, { backgroundColor: tokens['base-grayscale-shadow'] }]}>
            <ThemedText
              variant="Bd14"
              color={tokens['text-grayscale-tertiary']}
              style={styles.centred}
            >
              {translations['app.ChatbotEventListScreen.empty-event']}
            </ThemedText>
          </View>
        )}
        <CustomActivityIndicator loading={isLoading} absoluteFill={false} />
      </ScrollView>
    </AppearanceSafeArea>
  );
}

/** The events of a character. The person can choose which of them count in one room. */
export const ChatbotEventListScreen = inStoryRoom(ChatbotEventList);

const styles = StyleSheet.create({
  page: { gap: 32, padding: 20, paddingBottom: 40 },
  block: { gap: 12 },
  title: { gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  noStory: { alignItems: 'center', justifyContent: 'center', minHeight: 100 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 100,
    marginTop: -20,
    padding: 20,
    borderRadius: 20,
  },
  centred: { textAlign: 'center' },
});
