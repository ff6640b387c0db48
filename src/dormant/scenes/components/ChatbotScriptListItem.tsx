/*
 * Shows one script as a quotation card with its writer's name below. The card gets only ids and
 * reads the script and the chatbot through queries, then compares both with the signed-in user to
 * choose the badge at the top. A press hands the loaded script record to the parent, which decides
 * what happens next.
 */
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ChatbotScript } from '@/api/chatbot-scripts/records';
import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUserId } from '@/api/session/authState';
import { UserName } from '@/dormant/shared/components/UserName';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useChatbotScript } from '../api/chatbot-scripts/queries';
import { libraryTexts } from '../texts';

/**
 * The count serves both as the line limit of the text and as the number of lines for which space
 * is kept, so the two cannot drift apart. At font scale 1 the space is 3 × 16.8 = 50.4, and at
 * scale 1.5 it is 75.6. The height has to follow the line height of the Hd12 text, or short and
 * long cards stop matching.
 */
const LINES = { count: 3, height: 16.8 };

type ChatbotScriptListItemProps = {
  chatbotId: string;
  scriptId: string;
  /**
   * Receives the whole record and not just its id, so the parent need not load the script again.
   */
  onPressScript: (script: ChatbotScript) => unknown;
  style?: StyleProp<ViewStyle>;
};

export function ChatbotScriptListItem({
  chatbotId,
  scriptId,
  onPressScript,
  style,
}: ChatbotScriptListItemProps) {
  const { tokens } = useAppearance();
  const userId = useAuthUserId();
  const { data: script } = useChatbotScript({ chatbotId, scriptId });
  const { data: chatbot } = useChatbotById({ chatbotId });
  // Until the script is there, or if it cannot be loaded, the card takes no space in the list. The
  // card does not wait for the chatbot, which affects nothing but the badge.
  if (!script) return null;
  // Being the writer wins over being the creator: a creator who looks at their own script gets the
  // check mark and the text for own scripts, not the crown.
  const isOwn = script.userId === userId;
  const isCreator = chatbot?.uid === userId;
  const grey = tokens['text-grayscale-tertiary'];

  return (
    <Touchable
      onPress={() => onPressScript(script)}
      style={[
        styles.card,
        {
          borderColor: tokens['base-grayscale-semiLight'],
          backgroundColor: tokens['base-grayscale-background'],
        },
        style,
      ]}
    >
      <View style={styles.badge}>
        {(isOwn || isCreator) && (
          <>
            <SvgIcon name={isOwn ? 'check' : 'crown'} size={10} color={grey} />
            <ThemedText variant="p10" color={grey}>
              {isOwn ? libraryTexts.own : libraryTexts.creator}
            </ThemedText>
          </>
        )}
      </View>
      <ThemedText variant="h20">“</ThemedText>
      {/* Space for all lines, so that cards side by side have the same height. */}
      <View style={{ minHeight: LINES.count * LINES.height * PixelRatio.getFontScale() }}>
        <ThemedText variant="Hd12" numberOfLines={LINES.count}>
          {script.summary || script.content}
        </ThemedText>
      </View>
      <ThemedText variant="h20" style={styles.end}>
        ”
      </ThemedText>
      <View style={[styles.author, styles.end]}>
        <ThemedText variant="p12" color={grey} style={styles.by}>
          {libraryTexts.by}
        </ThemedText>
        <UserName
          userId={script.userId}
          variant="p12"
          color={grey}
          numberOfLines={1}
          style={styles.name}
        />
      </View>
    </Touchable>
  );
}

/**
 * The badge row is rendered even when it has no content, and its minHeight of 14 keeps the
 * quotation marks of neighbouring cards level. In the author row the word before the name keeps
 * its width, and a long name shrinks to one cut line instead.
 */
const styles = StyleSheet.create({
  card: { padding: 20, paddingTop: 10, paddingBottom: 10, borderWidth: 1, borderRadius: 10 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 2,
    minHeight: 14,
  },
  author: { flexDirection: 'row', maxWidth: '100%' },
  by: { flexShrink: 0 },
  name: { flexShrink: 1 },
  end: { alignSelf: 'flex-end' },
});
