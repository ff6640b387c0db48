import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { getChatbotFieldByLanguage } from '@/api/chatbots/getChatbotFieldByLanguage';
import { useTagsByIds } from '@/api/hashtags/queries';
import { useAuthUser } from '@/api/session/authState';
import { useUserById } from '@/api/users/queries';
import { ChatbotTagSection } from '@/entities/hashtag/ChatbotTagSection';
import { VerifiedUserButton } from '@/entities/person/VerifiedUserButton';
import { fixedTexts } from '@/i18n/fixedTexts';
import { fitParticlesByNickname } from '@/i18n/koreanParticles';
import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { useSoundPlay } from '@/ui/display/useSoundPlay';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { useAppearance } from '@/ui/theme/useAppearance';
import { verticalGradient } from '@/ui/theme/verticalGradient';

import { ChatbotBadgeButton } from './ChatbotBadgeButton';
import { NO_PROFILE_IMAGE_URL } from './ChatbotPicture';
import { getChatbotImageUrl } from './getChatbotImageUrl';
import { getChatbotName } from './useChatbotName';

type ChatbotProfileHeaderProps = {
  /** Undefined while the character loads. A character that is not saved yet has an empty id. */
  chatbot?: Chatbot | null;
  /** The language of the character's texts. By default, it is the language of the app. */
  visibleLanguage?: LanguageCode;
  /** Shows the unsaved values of a form, with the hashtags as the person has typed them. */
  isPreviewMode?: boolean;
};

/**
 * The top of a character's page: the picture with the name on it, then the hashtags and the
 * description.
 */
export function ChatbotProfileHeader({
  chatbot,
  visibleLanguage,
  isPreviewMode = false,
}: ChatbotProfileHeaderProps) {
  const { appLanguage } = useTranslations();
  const { tokens } = useAppearance();
  const width = useAppWidth();
  const square = { width, height: width };
  if (!chatbot) {
    return (
      <View style={[square, { backgroundColor: tokens['base-grayscale-light'] }]}>
        <CustomActivityIndicator loading />
      </View>
    );
  }

  const language = visibleLanguage ?? appLanguage;
  const textOf = (field: 'age' | 'job' | 'description') =>
    getChatbotFieldByLanguage(chatbot, language, field) ?? '';
  const isPublic = chatbot.scope === 'PUBLIC';
  const [badge] = isPublic ? (chatbot.badges ?? []) : [];
  const age = textOf('age');
  const job = textOf('job');
  const onPicture = tokens['text-grayscale-onStrong'];

  return (
    <View>
      <View style={square}>
        <RemoteImage
          uri={getChatbotImageUrl(chatbot) || NO_PROFILE_IMAGE_URL}
          style={StyleSheet.absoluteFill}
        />
        {/* White icons and names must be readable on white pictures, too. */}
        <View style={styles.top} />
        <View style={styles.identity}>
          <View style={styles.aboveNames} />
          <View style={styles.names}>
            <View style={styles.row}>
              <ThemedText
                role="heading"
                variant="h22"
                numberOfLines={3}
                color={onPicture}
                style={styles.words}
              >
                {getChatbotName(chatbot, language)}
              </ThemedText>
              {badge && <ChatbotBadgeButton badge={badge} />}
            </View>
            {age && job ? (
              <ThemedText variant="p16" numberOfLines={2} color={onPicture} style={styles.words}>
                {age} • {job}
              </ThemedText>
            ) : null}
            <Creator userId={chatbot.uid ?? ''} />
          </View>
        </View>
      </View>
      <BelowPicture
        chatbot={chatbot}
        description={textOf('description')}
        isPreviewMode={isPreviewMode}
      />
    </View>
  );
}

type BelowPictureProps = { chatbot: Chatbot; description: string; isPreviewMode: boolean };

/** The hashtags and the description. */
function BelowPicture({ chatbot, description, isPreviewMode }: BelowPictureProps) {
  const { tokens } = useAppearance();
  const { scope, hashtagNames = [] } = chatbot;
  const isPublic = scope === 'PUBLIC';
  const showsAsWritten = !isPublic || isPreviewMode;
  const { data: knownTags = hashtagNames } = useTagsByIds(showsAsWritten ? [] : hashtagNames);
  const hasTags = (isPublic || isPreviewMode) && knownTags.length > 0;
  if (!hasTags && description === '') return null;
  return (
    <View style={[styles.body, { backgroundColor: tokens['base-grayscale-background'] }]}>
      {hasTags && (
        <ChatbotTagSection
          chatbot={chatbot}
          textVariant="p13"
          showLegacy={showsAsWritten}
          from="profile"
          style={[styles.tags, description !== '' && styles.aboveDescription]}
        />
      )}
      <Description chatbot={chatbot} text={description} />
    </View>
  );
}

function Creator({ userId }: { userId: string }) {
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const { data: creator, isLoading } = useUserById({ userId });
  // An empty line keeps the place of the name. Otherwise, the names above it would jump.
  if (isLoading) return <ThemedText variant="p13"> </ThemedText>;
  if (!creator?.nickname) return null;
  return (
    <View style={styles.row}>
      <Touchable
        onPress={() => navigation.navigate('UserProfile', { userId })}
        style={styles.creator}
      >
        <ThemedText
          variant="p13"
          color={tokens['text-grayscale-onStrong']}
          style={styles.words}
        >{`${fixedTexts.names.by}. ${creator.nickname}`}</ThemedText>
      </Touchable>
      {creator.isVerified && <VerifiedUserButton />}
    </View>
  );
}

function Description({ chatbot, text }: { chatbot: Chatbot; text: string }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { isPlaying, toggleSound } = useSoundPlay();
  const description = fitParticlesByNickname(useAuthUser()?.nickname, text);
  const voiceSample = chatbot.voicePreviews?.[0]?.src;
  if (!description) return null;

  function toggleVoice(sample: string) {
    AnalyticsService.track('ClickButton', {
      buttonName: 'play-voice-preview-from-profile-screen',
      chatbotId: chatbot.id,
    });
    toggleSound(sample);
  }

  return (
    <View style={styles.description}>
      <ThemedText variant="h14">{translations['create_character.description.label']}</ThemedText>
      <View style={[styles.speech, { backgroundColor: tokens['base-primary-light'] }]}>
        {voiceSample ? (
          <IconButton
            name="volume-on"
            label={translations[isPlaying ? 'ui.stop' : 'ui.play']}
            variant="naked"
            size={14}
            color={tokens['base-grayscale-icon']}
            onPress={() => toggleVoice(voiceSample)}
          />
        ) : null}
        <ThemedText variant="p14" color={tokens['text-grayscale-secondary']} style={styles.spoken}>
          {description}
        </ThemedText>
      </View>
    </View>
  );
}

const shadeOf = (opacity: number) => hexToRGBA('#000000', opacity);

const styles = StyleSheet.create({
  top: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: 120,
    pointerEvents: 'none',
    ...verticalGradient(shadeOf(0.4), shadeOf(0)),
  },
  identity: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  aboveNames: {
    height: 50,
    pointerEvents: 'none',
    ...verticalGradient(shadeOf(0), shadeOf(0.5)),
  },
  names: {
    gap: 8,
    paddingHorizontal: 20,
    paddingBottom: 32,
    ...verticalGradient(shadeOf(0.5), shadeOf(0.7)),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // One long word must not push away the elements after it.
  words: { flexShrink: 1, minWidth: 0 },
  creator: { flexShrink: 1 },
  body: { gap: 30, padding: 24, paddingBottom: 4 },
  tags: { marginTop: -10 },
  aboveDescription: { marginBottom: -20 },
  description: { gap: 10 },
  speech: { flexDirection: 'row', alignItems: 'center', gap: 5, padding: 14, borderRadius: 10 },
  spoken: { flex: 1, textAlign: 'center' },
});
