/*
 * Closes an episode with a title that names the reader and the character, and with a button that
 * has a bell. The novel gives the character's id, which in turn gives the name. Pressing the
 * button records the click and shows an error toast; nothing is subscribed and the screen stays
 * open.
 */
import { StyleSheet } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { useChatbotEpisode, useChatbotNovelById } from '@/api/novels/queries';
import { useAuthUser } from '@/api/session/authState';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { novelTexts } from '@/features/novels/texts';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Button } from '@/ui/controls/Button';
import { CloseButton } from '@/ui/controls/CloseButton';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { useToast } from '@/ui/toasts/useToast';

import { StoryCover } from '../components/StoryCover';

const white = Palette.base._0;

export function ChatbotNovelEpisodeEndingScreen() {
  const address = useScreenParams('ChatbotNovelEpisodeEnding');
  const { translations } = useTranslations();
  const close = useCloseScreen();
  const toast = useToast();
  // Without a signed-in user this is undefined, and it goes into the title's placeholders as it
  // is.
  const nickname = useAuthUser()?.nickname;
  const { data: novel, isLoading } = useChatbotNovelById(address);
  const chatbotId = novel?.chatbotId ?? '';
  // Only the loading state is used: the title waits for the character too, so that it doesn't
  // appear before the name can be known.
  const { isLoading: isMeeting } = useChatbotById({ chatbotId });
  const character = useChatbotName(chatbotId);
  const { data: episode } = useChatbotEpisode(address);

  // Nobody sends such notices, so this must not promise any.
  function notify() {
    // Undefined if the episode has not loaded; the click is tracked all the same.
    const episodeNumber = episode?.episodeNumber;
    AnalyticsService.track('ClickEndingCTA', { ...address, episodeNumber });
    toast.show({ message: translations['common.temporary_error'], status: 'error' });
  }

  // The heading is there from the start and only its text waits, while the button can be pressed
  // at once.
  return (
    <StoryCover
      chatbotId={chatbotId}
      rightComponent={<CloseButton size={24} color={white} onPress={close} />}
      words={
        <ThemedText role="heading" variant="h24" color={white} style={styles.words}>
          {!isLoading &&
            !isMeeting &&
            fillPlaceholders(novelTexts.ending.title, { nickname, character })}
        </ThemedText>
      }
    >
      <Button variant="white" startIconName="bell" onPress={notify} style={styles.button}>
        {novelTexts.ending.notify}
      </Button>
    </StoryCover>
  );
}

const styles = StyleSheet.create({
  words: { lineHeight: 45, textAlign: 'right' },
  button: { alignSelf: 'stretch' },
});
