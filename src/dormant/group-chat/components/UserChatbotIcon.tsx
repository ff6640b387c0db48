/*
 * Lays a person's icon over the icon of a character, at half its size: with the default of 30, the
 * person gets 15.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { UserIcon } from '@/entities/person/UserIcon';
import { Palette } from '@/ui/theme/palette';

type UserChatbotIconProps = {
  chatbotId: string;
  userId: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** A character. The person who plays it is at the corner. */
export function UserChatbotIcon({ chatbotId, userId, size = 30, style }: UserChatbotIconProps) {
  return (
    <View style={style}>
      <ChatbotIcon chatbotId={chatbotId} size={size} />
      <UserIcon uid={userId} size={size / 2} containerStyle={styles.person} />
    </View>
  );
}

/**
 * The absolute position keeps the person's icon from adding to the height of the View. The corner
 * is that of the View, so a style that stretches it also moves the icon away from the character.
 */
const styles = StyleSheet.create({
  person: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: 1,
    borderColor: Palette.base._0,
  },
});
