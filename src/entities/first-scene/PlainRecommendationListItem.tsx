import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Chatbot } from '@/api/chatbots/contract';
import { useUserLikedFirstSituationActions } from '@/api/chatbots/firstSituationLikes';
import { getChatbotImageUrl } from '@/entities/character/getChatbotImageUrl';
import { Touchable } from '@/ui/controls/Touchable';
import { BlurImage } from '@/ui/display/BlurImage';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { styleBy } from '@/ui/theme/styleBy';
import { verticalGradient } from '@/ui/theme/verticalGradient';

import { FirstSceneActions } from './FirstSceneActions';
import { FirstSceneComposer } from './FirstSceneComposer';
import { FirstSceneProfile } from './FirstSceneProfile';
import { HeartAnimation } from './HeartAnimation';
import { MockChatbotMessageListItem } from './MockChatbotMessageListItem';

type PlainRecommendationListItemProps = {
  /** May be a character that is not saved yet. Its id is empty. */
  chatbot: Chatbot;
  /** Shows the scene, but does not let the person enter it. */
  isPreview?: boolean;
  hideInput?: boolean;
  /** By default, a composer that only shows where people will write. */
  composer?: ReactNode;
  /** A badge at the picture of the creator. */
  followBadge?: ReactNode;
};

/**
 * The style of the box around a first scene: `CARD_STYLE(useAppWidth())`. The box needs a parent
 * that has a height.
 */
export const CARD_STYLE = styleBy((width: number) => ({
  flex: 1,
  width,
  backgroundColor: Palette.base._100,
}));

/** The beginning of a conversation with a character, on a card that fills its box. */
export function PlainRecommendationListItem({
  chatbot,
  isPreview = false,
  hideInput = false,
  composer = <FirstSceneComposer />,
  followBadge,
}: PlainRecommendationListItemProps) {
  const { top } = useSafeAreaInsets();
  const { isLiked, handlePressButton } = useUserLikedFirstSituationActions({
    chatbotId: chatbot.id,
  });
  const [isCelebrating, setCelebrating] = useState(false);
  const imageUrl = getChatbotImageUrl(chatbot);
  const canLike = chatbot.id !== '' && typeof isLiked === 'boolean';

  function toggleLike() {
    if (!isLiked && !isPreview) setCelebrating(true);
    return handlePressButton();
  }
  function likeOnly() {
    if (!canLike) return;
    if (!isLiked) return toggleLike();
    if (!isPreview) setCelebrating(true);
  }

  return (
    <Touchable
      role="none"
      tabIndex={-1}
      pressedOpacity={1}
      onDoublePress={likeOnly}
      style={styles.card}
    >
      {imageUrl ? (
        <>
          <BlurImage
            imageUrl={chatbot.sceneBackgroundImageUrl || imageUrl}
            blurAmount={2}
            blurType="dark"
            style={StyleSheet.absoluteFill}
          />
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
        </>
      ) : null}
      <View style={styles.shade} />
      <View style={[styles.content, { paddingTop: isPreview ? 30 : top + 70 }]}>
        <FirstSceneProfile chatbot={chatbot} isPreview={isPreview} />
        <ScrollView
          nestedScrollEnabled
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.scene}
        >
          {chatbot.initSituation ? (
            <MockChatbotMessageListItem type="environment" message={chatbot.initSituation} />
          ) : null}
          {chatbot.greetingMessage ? (
            <MockChatbotMessageListItem type="chatbot" message={chatbot.greetingMessage} />
          ) : null}
        </ScrollView>
        <FirstSceneActions
          creatorId={chatbot.uid}
          isLiked={isLiked === true}
          canLike={canLike}
          onPressHeart={toggleLike}
          followBadge={followBadge}
          bottom={isPreview ? 180 : 80}
        />
      </View>
      {!hideInput && composer}
      {canLike && !isPreview && (
        <HeartAnimation isPlaying={isCelebrating} onEnd={() => setCelebrating(false)} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden' },
  // The scene must be readable on bright pictures, too.
  veil: { backgroundColor: hexToRGBA('#000000', 0.5) },
  shade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 200,
    pointerEvents: 'none',
    ...verticalGradient(`${Palette.base._100}00`, '#000000'),
  },
  content: { flex: 1 },
  scene: { gap: 10, paddingTop: 20, paddingRight: 60, paddingBottom: 100, paddingLeft: 20 },
});
