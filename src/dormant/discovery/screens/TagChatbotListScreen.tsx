/*
 * Lists the public characters of the hashtag whose id comes with the screen's parameters. The tag
 * itself is queried separately, just for the heading, so the list does not wait for its name. Each
 * row is a card that records the press and then opens the character's profile.
 */
import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { usePublicChatbotsByTag } from '@/api/chatbots/publicLists';
import { useTagById } from '@/api/hashtags/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { usePushScreen } from '@/ui/layout/usePushScreen';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import { ThemedText } from '@/ui/text/ThemedText';

import { ChatbotCard } from '../components/ChatbotCard';

/** A list of the characters with one hashtag. */
export function TagChatbotListScreen() {
  const { tagId } = useScreenParams('TagChatbotList');
  // Until the tag has loaded, `tag` is undefined and the heading is a bare "#".
  const { data: tag } = useTagById({ tagId });
  const characters = usePublicChatbotsByTag({ tagId });
  return (
    <ListScreen
      {...characters}
      renderItem={renderCard}
      itemHeight={260}
      header={
        <ThemedText role="heading" variant="h24" style={styles.heading}>
          #{tag?.name}
        </ThemedText>
      }
    />
  );
}

/**
 * Hooks need a component, so this plain function hands over to `Card`, which reads the language
 * and the navigation itself.
 */
const renderCard = (chatbot: Chatbot) => <Card chatbot={chatbot} />;

function Card({ chatbot }: { chatbot: Chatbot }) {
  const { appLanguage: languageCode } = useTranslations();
  const pushScreen = usePushScreen();
  function open({ id: chatbotId }: Chatbot) {
    AnalyticsService.track('ClickChatbot', { chatbotId, languageCode, page: 'tag-list' });
    // Opens a new screen, even if the profile of another character is open below.
    pushScreen('ChatbotSocialProfile', { chatbotId });
  }
  return (
    <View style={styles.cell}>
      <ChatbotCard chatbot={chatbot} handlePressChatbot={open} />
    </View>
  );
}

/**
 * The space between two cards is padding inside the cell, so it is part of the item's height.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: 20, marginVertical: 20 },
  cell: { paddingHorizontal: 20, paddingBottom: 16 },
});
