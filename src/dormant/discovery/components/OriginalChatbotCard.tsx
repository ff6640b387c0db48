/*
 * Draws a character as a large pressable card with its picture as the background and its name,
 * introduction and hashtags on top. The order of the children matters, as later ones are painted
 * over earlier ones: first the picture, then a dark veil, then the words. The card has no state,
 * and a press hands the whole character to the parent.
 */
import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useAuthUser } from '@/api/session/authState';
import { getChatbotImageUrl } from '@/entities/character/getChatbotImageUrl';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { ChatbotTagSection } from '@/entities/hashtag/ChatbotTagSection';
import { fitParticlesByNickname } from '@/i18n/koreanParticles';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { verticalGradient } from '@/ui/theme/verticalGradient';

type OriginalChatbotCardProps = {
  /**
   * The description may be missing. It is then treated as an empty text, while the heading above
   * it stays.
   */
  chatbot: Chatbot;
  handlePressChatbot: (chatbot: Chatbot) => void;
};

/** A character that the service's own studio has made, with a large picture. */
export function OriginalChatbotCard({ chatbot, handlePressChatbot }: OriginalChatbotCardProps) {
  const { appLanguage, translations } = useTranslations();
  // Undefined when nobody is signed in. The description is still passed through the same function
  // then.
  const nickname = useAuthUser()?.nickname;
  return (
    <Touchable pressedOpacity={0.9} onPress={() => handlePressChatbot(chatbot)} style={styles.card}>
      <RemoteImage uri={getChatbotImageUrl(chatbot)} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <View style={styles.words}>
        <ThemedText variant="h20" color={Palette.base._0}>
          {getChatbotName(chatbot, appLanguage)}
        </ThemedText>
        <ThemedText variant="h14" color={Palette.base._0}>
          🎀 {translations.introduction}
        </ThemedText>
        <ThemedText variant="p14" numberOfLines={4} color={Palette.base._10}>
          {fitParticlesByNickname(nickname, chatbot.description ?? '')}
        </ThemedText>
        <ChatbotTagSection chatbot={chatbot} showLegacy textColor={Palette.base._0} />
      </View>
    </Touchable>
  );
}

/**
 * The height is a minimum, so longer words make the card taller, and flex-end keeps them at the
 * bottom of a card with room to spare. Hiding the overflow cuts the picture to the round corners.
 * The veil and the gradient behind the words add up: where the gradient is darkest, 1 - 0.6 × 0.5
 * = 70% of the picture's light is taken away, which keeps the text readable on bright pictures.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 300,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: Palette.base._60,
  },
  veil: { backgroundColor: hexToRGBA('#000000', 0.4) },
  words: { gap: 6, padding: 16, ...verticalGradient('transparent', hexToRGBA('#000000', 0.5)) },
});
