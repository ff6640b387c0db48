/*
 * Shows the contest page: news at the top, then a panel in which a character is chosen and its
 * hashtags are submitted. The page waits behind an activity indicator until the news is complete.
 * The chosen character is the state that steers the panel: its id looks up a pending application,
 * labels the choice and gives the form its key. Submitting runs through apply, which changes the
 * pending application if there is one and creates a new one if not, then confirms with a toast and
 * closes the screen.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { ChatbotSelectModal } from '@/dormant/shared/components/ChatbotSelectModal';
import { ChosenCharacter } from '@/dormant/shared/components/ChosenCharacter';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import {
  useCreateChatbotSettingMutation,
  useUpdateChatbotSettingMutation,
} from '../api/chatbot-settings/mutations';
import { useChatbotPendingSettingsByChatbotId } from '../api/chatbot-settings/queries';
import { BestChallengeChatbotList } from '../components/BestChallengeChatbotList';
import { BestChallengeChatbotStatusList } from '../components/BestChallengeChatbotStatusList';
import { ChatbotSettingDraftForm } from '../components/ChatbotSettingDraftForm';
import { useBestChallengeNews } from '../hooks/useBestChallengeNews';

/** Lets the person enter one of their public characters into the contest of the best characters. */
export function ChatbotSettingScreen() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const toast = useToast();
  const close = useCloseScreen();
  const { show: chooseCharacter } = useAsyncModal(ChatbotSelectModal);
  const [chatbot, setChatbot] = useState<Chatbot | null>(null);
  // Hooks must run on every render, also before a character is chosen, so the id falls back to an
  // empty string instead of being left out.
  const chatbotId = chatbot?.id ?? '';
  const { isKnown, picture, applications, best } = useBestChallengeNews();
  const { data: pending } = useChatbotPendingSettingsByChatbotId(chatbotId);
  const { mutateAsync: createApplication } = useCreateChatbotSettingMutation();
  const { mutateAsync: updateApplication } = useUpdateChatbotSettingMutation();
  const prompt = translations['chatbotSettingScreen.selectCharacter'];

  // The current character is passed along as the default. A null answer keeps it, so leaving the
  // choice without an answer does not empty the panel.
  async function choose() {
    const choice = await askOrNull(
      chooseCharacter({
        title: prompt,
        showUser: false,
        showOnlyPublic: true,
        defaultChatbotId: chatbotId,
        emptyMessage: translations['chatbotSettingScreen.emptyMessage'],
      }),
    );
    if (choice) setChatbot(choice.chatbot);
  }

  // The form can be submitted before a character is chosen. That case ends here with an error
  // toast, before anything is tracked or sent.
  async function apply(filterableHashtags: string[]) {
    if (!chatbot) {
      toast.show({
        message: translations['chatbotSettingScreen.characterNotSet'],
        status: 'error',
      });
      return;
    }
    // The press is tracked before the request, so it counts attempts and also includes those that
    // fail.
    AnalyticsService.track('ClickButton', { buttonName: 'bestCharacterSubmit', chatbotId });
    // A pending application takes precedence over the character: with 'ja' in the application and
    // 'ko' in the character, 'ja' is sent again. An empty language code in whichever of the two is
    // used becomes 'ko'.
    const languageCode = (pending ?? chatbot).languageCode || 'ko';
    const application = { chatbotId, filterableHashtags, languageCode };
    // The id of the pending application is what makes this an update of the existing entry instead
    // of a second one. Both requests are awaited, so a rejected one skips the success toast and
    // leaves the screen open with the person's input.
    if (pending) await updateApplication({ ...application, chatbotSettingDraftId: pending.id });
    else await createApplication(application);
    toast.show({
      message: translations['chatbotSettingScreen.characterRegistrationComplete'],
    });
    close();
  }

  const header = (
    <ScreenHeader
      unseenTitle={translations['BestChallengeChatbotListScreen.title']}
      leftComponent={<BackButton />}
    />
  );
  // Once isKnown has become true it stays true while the screen is mounted. A later reload of the
  // news therefore doesn't bring the indicator back, which would unmount the form and lose what
  // was entered there.
  if (!isKnown) {
    return (
      <AppearanceSafeArea>
        {header}
        <CustomActivityIndicator loading absoluteFill={false} style={styles.waiting} />
      </AppearanceSafeArea>
    );
  }
  return (
    <AppearanceSafeArea>
      {header}
      <ScrollView>
        {picture.uri && (
          <RemoteImage
            uri={picture.uri}
            style={{ width: '100%', aspectRatio: picture.aspectRatio }}
          />
        )}
        <BestChallengeChatbotStatusList applications={applications} />
        {best && (
          <BestChallengeChatbotList
            {...best}
            title={translations['chatbotSetting.selected-characters']}
            from="event"
          />
        )}
        <View style={styles.description}>
          <ThemedText color={tokens['text-pink-primary']} style={styles.centred}>
            {translations['chatbotSettingScreen.description']}
          </ThemedText>
          <SvgIcon name="chevron-down" size={24} color={tokens['text-pink-primary']} />
        </View>
        <View style={[styles.panel, { backgroundColor: tokens['base-grayscale-vague'] }]}>
          <ChosenCharacter chatbotId={chatbotId} prompt={prompt} onPress={choose} />
          <ChatbotSettingDraftForm
            // Another character has other hashtags, so the form begins anew.
            key={chatbotId}
            defaultHashtags={pending?.filterableHashtags}
            handleUploadChatbotSetting={apply}
          />
        </View>
      </ScrollView>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  description: { alignItems: 'center', gap: 20, padding: 20 },
  centred: { textAlign: 'center' },
  panel: { gap: 24, padding: 20 },
});
