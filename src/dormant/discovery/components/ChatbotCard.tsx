/*
 * Draws one character as a pressable card, with its picture, name and marks in a top row, then the
 * introduction, then the hashtags. The card keeps no state: the parent says which character it
 * shows and whether it is selected, and receives that same character object on a press. The
 * signed-in user matters twice, as the id helps to decide whether the lock is drawn and the
 * nickname is fitted into the description.
 */
import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useAuthUser } from '@/api/session/authState';
import { ChatbotBadgeIcon } from '@/entities/character/ChatbotBadgeIcon';
import { ChatbotPicture } from '@/entities/character/ChatbotPicture';
import { getChatbotImageUrl } from '@/entities/character/getChatbotImageUrl';
import { TranslatedMark } from '@/entities/character/TranslatedMark';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { ChatbotTagSection } from '@/entities/hashtag/ChatbotTagSection';
import { fitParticlesByNickname } from '@/i18n/koreanParticles';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ChatbotCardProps = {
  chatbot: Chatbot;
  handlePressChatbot: (chatbot: Chatbot) => void;
  /**
   * Changes only the border colour. The border is 2 wide in both cases and merely transparent when
   * not selected, so selecting a card does not move its content.
   */
  isSelected?: boolean;
};

/** A character with all of its introduction. */
export function ChatbotCard({ chatbot, handlePressChatbot, isSelected = false }: ChatbotCardProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const user = useAuthUser();
  // A missing or empty badge list gives undefined here, and the row then has no badge. Further
  // badges are not drawn.
  const badge = chatbot.badges?.[0];
  // An empty chatting code counts as no code. The lock is also left out when the character's uid
  // equals the user's id, so people see no lock on their own characters.
  const needsCode = Boolean(chatbot.chattingCode) && chatbot.uid !== user?.id;
  return (
    <Touchable
      onPress={() => handlePressChatbot(chatbot)}
      style={[
        styles.card,
        {
          borderColor: isSelected ? tokens['base-primary-strong'] : 'transparent',
          backgroundColor: tokens['base-primary-light'],
        },
      ]}
    >
      <View style={styles.top}>
        <ChatbotPicture uri={getChatbotImageUrl(chatbot)} size={50} />
        <ThemedText variant="h20" numberOfLines={1} style={styles.name}>
          {getChatbotName(chatbot, appLanguage)}
        </ThemedText>
        <TranslatedMark chatbot={chatbot} />
        {badge && <ChatbotBadgeIcon badge={badge} size={23} />}
        {needsCode && (
          <SvgIcon
            name="lock"
            label={translations['ui.locked']}
            size={20}
            color={tokens['base-grayscale-semiStrong']}
          />
        )}
      </View>
      <View style={styles.body}>
        <ThemedText variant="h14">🎀 {translations.introduction}</ThemedText>
        <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']}>
          {fitParticlesByNickname(user?.nickname, chatbot.description ?? '')}
        </ThemedText>
      </View>
      <ChatbotTagSection chatbot={chatbot} from="card" />
    </Touchable>
  );
}

/**
 * The name may shrink, so a long one is cut to its single line instead of pushing the marks out of
 * the row.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 2, borderRadius: 20 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  body: { gap: 4 },
});
