import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { ChatbotBadge } from '@/api/chatbots/contract';
import { RemoteImage } from '@/ui/display/RemoteImage';

import { CHATBOT_BADGES } from './chatbotBadges';

type ChatbotBadgeIconProps = {
  badge: ChatbotBadge;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Unknown badges of newer versions leave an empty space. */
export function ChatbotBadgeIcon({ badge, size = 25, containerStyle }: ChatbotBadgeIconProps) {
  return (
    <View style={containerStyle}>
      <RemoteImage
        uri={CHATBOT_BADGES[badge]?.image}
        fit="contain"
        style={{ width: size, height: size }}
      />
    </View>
  );
}
