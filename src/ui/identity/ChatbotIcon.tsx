import type { ReactElement } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { styleBy } from '@/ui/theme/styleBy';
import { getChatbotName } from './useChatbotName';

type ChatbotIconProps = {
  /** Empty where nobody is known yet. */
  chatbotId: string;
  size?: number;
  /** Unless this is false, a tap does nothing. */
  disabled?: boolean;
  /** In place of opening the character's profile. */
  onPress?: () => void;
  /** In place of the character's own picture. */
  chatbotImageUrl?: string;
  style?: StyleProp<ImageStyle>;
};

export const NO_PROFILE_IMAGE_URL = `${CDN_IMAGE_URL}no_profile.png`;

const circleOf = styleBy((size: number) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  borderWidth: 0.5,
  borderColor: hexToRGBA(Palette.base._100, 0.15),
  overflow: 'hidden',
  // Until the picture has come.
  backgroundColor: hexToRGBA(Palette.base._100, 0.06),
}));

/** The round picture of a character. */
export function ChatbotIcon({
  chatbotId,
  size = 30,
  disabled = true,
  onPress,
  chatbotImageUrl,
  style,
}: ChatbotIconProps) {
  const { appLanguage } = useTranslations();
  const { data: chatbot } = useChatbotById({ chatbotId });

  const circle = circleOf(size);
  if (!chatbot) {
    return <RemoteImage uri={NO_PROFILE_IMAGE_URL} style={[circle, { opacity: 0.5 }, style]} />;
  }
  const picture = (
    <RemoteImage
      uri={chatbotImageUrl || chatbot.chatbotImageUrl || chatbot.chatbotImage?.src}
      style={[circle, style]}
    />
  );
  if (disabled) return picture;
  return (
    <OpensProfile
      chatbotId={chatbotId}
      name={getChatbotName(chatbot, appLanguage)}
      onPress={onPress}
    >
      {picture}
    </OpensProfile>
  );
}

type OpensProfileProps = {
  chatbotId: string;
  name: string;
  onPress?: () => void;
  children: ReactElement;
};

function OpensProfile({ chatbotId, name, onPress, children }: OpensProfileProps) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  return (
    <Touchable
      aria-label={fillPlaceholders(translations['ui.profile_picture'], { name })}
      pressedOpacity={0.9}
      onPress={onPress ?? (() => navigation.navigate('ChatbotSocialProfile', { chatbotId }))}
    >
      {children}
    </Touchable>
  );
}
