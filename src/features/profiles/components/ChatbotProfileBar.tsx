import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { BackButton } from '@/ui/layout/BackButton';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useChatbotMenu } from '../hooks/useChatbotMenu';
import { isTranslated } from '../visibleLanguage';

type ChatbotProfileBarProps = {
  chatbotId: string;
  chatbot?: Chatbot;
  isOwn: boolean;
  isOverPicture: boolean;
  showsOriginal: boolean;
  onToggleOriginal: () => void;
};

/** The row at the top of a character's page. */
export function ChatbotProfileBar({
  chatbotId,
  chatbot,
  isOwn,
  isOverPicture,
  showsOriginal,
  onToggleOriginal,
}: ChatbotProfileBarProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const openMenu = useChatbotMenu({ chatbotId, isOwn });
  const color = tokens[isOverPicture ? 'text-grayscale-onStrong' : 'text-grayscale-primary'];
  return (
    <>
      <BackButton color={color} />
      <View style={styles.space} />
      {isTranslated(chatbot, appLanguage) && (
        <IconButton
          name={showsOriginal ? 'translate-off' : 'translate-on'}
          label={
            translations[
              showsOriginal
                ? 'app.ChatbotCommentListItem.showTranslated'
                : 'app.ChatbotCommentListItem.showOriginal'
            ]
          }
          variant="naked"
          size={27}
          iconSize={19}
          color={showsOriginal ? tokens['text-grayscale-onStrong'] : color}
          onPress={onToggleOriginal}
          style={showsOriginal && styles.original}
        />
      )}
      {/* Before that, nobody knows whose character it is, and the menu depends on it. */}
      {chatbot && (
        <IconButton
          name="dots-vertical"
          label={translations['ui.menu']}
          variant="naked"
          size={24}
          color={color}
          onPress={openMenu}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, pointerEvents: 'none' },
  original: { borderRadius: 6, backgroundColor: 'rgba(0,0,0,0.3)' },
});
