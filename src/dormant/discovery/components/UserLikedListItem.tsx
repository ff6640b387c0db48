/*
 * Draws one character as a row that opens its profile, with a heart beside it that shows and
 * toggles the like. The parent passes only the id: the icon, the name and the like state are each
 * obtained from it. The heart is a sibling of the row and not part of it, so pressing it does not
 * also open the profile.
 */
import { StyleSheet, View } from 'react-native';

import { useUserLikedFirstSituationActions } from '@/api/chatbots/firstSituationLikes';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { IconButton } from '@/ui/controls/IconButton';
import { Row } from '@/ui/controls/Row';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useAppearance } from '@/ui/theme/useAppearance';

/**
 * A character whose first scene the person likes. If they take back the like, the row stays until
 * the list is loaded again.
 */
export function UserLikedListItem({ chatbotId }: { chatbotId: string }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  // A value of isLiked that is not a boolean means that the like is not known yet. The heart is
  // then drawn empty, announced as unchecked and disabled, so nobody can toggle a state that is
  // still unknown.
  const { isLiked, handlePressButton } = useUserLikedFirstSituationActions({ chatbotId });

  function open() {
    AnalyticsService.track('ClickRecommendation', { type: 'viewChatbot', chatbotId });
    navigation.navigate('ChatbotSocialProfile', { chatbotId });
  }

  return (
    <View style={styles.line}>
      <Row
        picture={<ChatbotIcon chatbotId={chatbotId} size={50} />}
        title={<ChatbotName chatbotId={chatbotId} />}
        onPress={open}
        style={styles.character}
      />
      <IconButton
        name={isLiked ? 'heart-filled' : 'heart'}
        label={translations['ui.like']}
        role="checkbox"
        aria-checked={isLiked ?? false}
        variant="naked"
        size={20}
        color={tokens['base-primary-strong']}
        disabled={typeof isLiked !== 'boolean'}
        onPress={handlePressButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  character: { flex: 1 },
});
