import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useUserIsBlockedChatbot } from '@/api/blocks/queries';
import type { Chatbot } from '@/api/chatbots/contract';
import { getChatbotFieldByLanguage } from '@/api/chatbots/getChatbotFieldByLanguage';
import { transformHashtagName } from '@/api/hashtags/transformHashtagName';
import { useAuthUser } from '@/api/session/authState';
import { fitParticlesByNickname } from '@/i18n/koreanParticles';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { ChatbotBadgeIcon } from './ChatbotBadgeIcon';
import { ChatbotIcon } from './ChatbotIcon';
import { TranslatedMark } from './TranslatedMark';
import { useHandleChatbotVoice } from './useHandleChatbotVoice';

type ChatbotDefaultListItemProps = {
  chatbot?: Chatbot;
  onPress?: () => void;
  /** Plays a sample of the voice. Without it none is offered. */
  onPressVoicePreview?: (url: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** A character in a list. Those that the person has blocked are left out. */
export function ChatbotDefaultListItem({ chatbot, ...props }: ChatbotDefaultListItemProps) {
  const { isUserBlockedChatbot, isLoading } = useUserIsBlockedChatbot({
    chatbotId: chatbot?.id ?? '',
  });
  if (!chatbot || (isUserBlockedChatbot && !isLoading)) return null;
  return <Item chatbot={chatbot} {...props} />;
}

function Item({
  chatbot,
  onPress,
  onPressVoicePreview,
  style,
}: ChatbotDefaultListItemProps & { chatbot: Chatbot }) {
  const user = useAuthUser();
  const { appLanguage } = useTranslations();
  const { hasVoice, voicePreviewUrl } = useHandleChatbotVoice({ chatbotId: chatbot.id });
  const read = <Field extends keyof Chatbot>(field: Field) =>
    getChatbotFieldByLanguage(chatbot, appLanguage, field);

  const badge = chatbot.badges?.[0];
  const facts = [read('name'), read('age'), read('job')].filter(Boolean).join(' | ');
  const description = fitParticlesByNickname(user?.nickname ?? '', read('description') ?? '');
  const tags = (read('hashtagNames') ?? []).map((name) => `#${transformHashtagName(name)}`);
  const playVoice =
    onPressVoicePreview && hasVoice && voicePreviewUrl
      ? () => {
          AnalyticsService.track('ClickButton', {
            buttonName: 'select-voice-preview',
            chatbotId: chatbot.id,
          });
          onPressVoicePreview(voicePreviewUrl);
        }
      : undefined;

  return (
    <Touchable onPress={onPress} style={[styles.row, style]}>
      <View>
        <ChatbotIcon chatbotId={chatbot.id} chatbotImageUrl={chatbot.chatbotImageUrl} size={70} />
        {badge && <ChatbotBadgeIcon badge={badge} containerStyle={styles.badge} />}
      </View>
      <View style={styles.words}>
        <View style={styles.upper}>
          <ThemedText variant="p12" color={Palette.base._70} numberOfLines={1} style={styles.facts}>
            {facts}
          </ThemedText>
          <Touchable onPress={playVoice} style={styles.speech}>
            {playVoice && <SvgIcon name="volume-on" size={12} color={Palette.pink._100} />}
            <ThemedText variant="h14" numberOfLines={1} style={styles.shrinking}>
              {description}
            </ThemedText>
          </Touchable>
        </View>
        <View style={styles.lower}>
          {tags.length > 0 && (
            <ThemedText
              variant="p12"
              color={Palette.base._40}
              numberOfLines={1}
              style={styles.tags}
            >
              {tags.join(' ')}
            </ThemedText>
          )}
          <TranslatedMark chatbot={chatbot} style={styles.translated} />
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 10,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 16,
    backgroundColor: hexToRGBA(Palette.pink._100, 0.05),
  },
  badge: { position: 'absolute', right: -5, bottom: 0 },
  words: { flex: 1, gap: 5 },
  upper: { alignItems: 'flex-start', gap: 6 },
  facts: { alignSelf: 'stretch', marginRight: 8 },
  speech: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 20,
    borderTopLeftRadius: 0,
    backgroundColor: Palette.base._0,
  },
  shrinking: { flexShrink: 1 },
  lower: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  tags: { flexShrink: 1, maxWidth: '80%' },
  translated: { flexShrink: 0, marginLeft: 'auto' },
});
