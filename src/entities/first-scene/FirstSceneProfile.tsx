import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useAuthUserId } from '@/api/session/authState';
import { ChatbotPicture } from '@/entities/character/ChatbotPicture';
import { getChatbotImageUrl } from '@/entities/character/getChatbotImageUrl';
import { TranslatedMark } from '@/entities/character/TranslatedMark';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { useOpenChatbotForm } from '@/entities/character/useOpenChatbotForm';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

type FirstSceneProfileProps = {
  chatbot: Chatbot;
  isPreview: boolean;
};

/**
 * The character of the scene. A press opens their profile. In the preview, the creator can open the
 * form instead.
 */
export function FirstSceneProfile({ chatbot, isPreview }: FirstSceneProfileProps) {
  const { id: chatbotId, uid, age, job } = chatbot;
  const { appLanguage, translations } = useTranslations();
  const navigation = useScreenNavigation();
  const openForm = useOpenChatbotForm();
  const isOwn = useAuthUserId() === uid;
  const openProfile = () => navigation.navigate('ChatbotSocialProfile', { chatbotId });
  return (
    <View style={styles.line}>
      <Touchable onPress={isPreview ? undefined : openProfile} style={styles.profile}>
        <ChatbotPicture uri={getChatbotImageUrl(chatbot)} size={40} />
        <View style={styles.words}>
          <View style={styles.name}>
            <ThemedText
              variant="h14"
              numberOfLines={1}
              color={Palette.base._0}
              style={styles.shrinking}
            >
              {getChatbotName(chatbot, appLanguage)}
            </ThemedText>
            <TranslatedMark chatbot={chatbot} color={Palette.base._20} />
          </View>
          {age && job ? (
            <ThemedText variant="p12" numberOfLines={1} color={Palette.base._20}>
              {age} | {job}
            </ThemedText>
          ) : null}
        </View>
      </Touchable>
      {isPreview && isOwn && chatbotId !== '' && (
        <IconButton
          name="pencil"
          label={translations['ui.edit']}
          variant="naked"
          size={20}
          color={Palette.base._0}
          onPress={() => openForm(chatbotId, 'initSituation')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingRight: 60,
    paddingBottom: 10,
    paddingLeft: 20,
  },
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  shrinking: { flexShrink: 1 },
});
