import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { ChatbotBadge } from '@/api/chatbots/contract';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { RemoteImage } from '@/ui/display/RemoteImage';

type ChatbotBadgeIconProps = {
  badge: ChatbotBadge;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

const CHATBOT_BADGE_IMAGES: Readonly<Record<string, { uri: string } | undefined>> = {
  ORIGINAL: { uri: `${CDN_IMAGE_URL}badge_original.png` },
  BEST_CHALLENGE: { uri: `${CDN_IMAGE_URL}badge_bestChallenge.png` },
  EARLY: { uri: `${CDN_IMAGE_URL}badge_early.png` },
};

/** Unknown badges of newer versions leave an empty space. */
export function ChatbotBadgeIcon({ badge, size = 25, containerStyle }: ChatbotBadgeIconProps) {
  return (
    <View style={containerStyle}>
      <RemoteImage
        uri={CHATBOT_BADGE_IMAGES[badge]?.uri}
        fit="contain"
        style={{ width: size, height: size }}
      />
    </View>
  );
}
