/*
 * Lists the studio's characters as cards and ends with a card that leads to creating a new
 * character. ListScreen receives the query's result almost unchanged and draws the rows through
 * renderCard. The two kinds of card leave the screen differently: a character replaces it with the
 * profile, while the creation form opens on top of it.
 */
import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useOriginalChatbots } from '@/api/chatbots/publicLists';
import { useTranslations } from '@/i18n/useTranslations';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { Button } from '@/ui/controls/Button';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ListScreen } from '@/ui/lists/ListScreen';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { useAppearance } from '@/ui/theme/useAppearance';

import { OriginalChatbotCard } from '../components/OriginalChatbotCard';

/** The characters of the service's own studio, and a button for creating one's own. */
export function OriginalChatbotSelectScreen() {
  const { translations } = useTranslations();
  // ListScreen takes the reload function under the name refresh, so refetch is taken out here and
  // the remaining fields are spread as they are.
  const { refetch, ...originals } = useOriginalChatbots();
  return (
    <ListScreen
      {...originals}
      unseenTitle={translations['chatbotSettingScreen.selectCharacter']}
      refresh={refetch}
      renderItem={renderCard}
      itemHeight={320}
      empty={null}
      footer={<CreateCard />}
    />
  );
}

/**
 * Defined outside the component, so the list gets the same function on every render and has no new
 * renderItem to react to.
 */
const renderCard = (chatbot: Chatbot) => <Card chatbot={chatbot} />;

/**
 * A component of its own, because it calls a hook, which a plain render function must not do. With
 * replace, going back from the profile skips this screen.
 */
function Card({ chatbot }: { chatbot: Chatbot }) {
  const navigation = useScreenNavigation();
  return (
    <View style={styles.cell}>
      <OriginalChatbotCard
        chatbot={chatbot}
        handlePressChatbot={({ id }) =>
          navigation.replace('ChatbotSocialProfile', { chatbotId: id })
        }
      />
    </View>
  );
}

/**
 * Here navigate keeps the screen underneath, so somebody who leaves the creation form comes back
 * to the list.
 */
function CreateCard() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  return (
    <View style={[styles.create, { backgroundColor: tokens['base-grayscale-light'] }]}>
      <ThemedText variant="h20" style={styles.question}>
        {translations['chatbotonboardingscreen.createcharacter']}
      </ThemedText>
      <RemoteImage uri={`${CDN_IMAGE_URL}anonymous-bot.png`} style={styles.nobody} />
      <Button
        onPress={() => navigation.navigate('ChatbotCreate', {})}
        style={styles.button}
        textStyle={{ color: Palette.base._0 }}
      >
        {translations.create_character}
      </Button>
    </View>
  );
}

/**
 * The radius of nobody is half its side, 63 of 126, which makes the picture a circle. Both numbers
 * have to change together.
 */
const styles = StyleSheet.create({
  cell: { paddingHorizontal: 20, paddingBottom: 20 },
  create: {
    alignItems: 'center',
    marginHorizontal: 20,
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingVertical: 30,
    borderRadius: 24,
  },
  question: { textAlign: 'center' },
  nobody: {
    width: 126,
    height: 126,
    marginVertical: 16,
    borderRadius: 63,
    backgroundColor: Palette.base._0,
  },
  button: { width: '90%', borderColor: Palette.base._100, backgroundColor: Palette.base._100 },
});
