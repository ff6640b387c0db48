/*
 * Loads a character by its id and joins its first scene with the composer for entering it and, if
 * the character has a uid, the follow badge of its creator.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import {
  CARD_STYLE,
  PlainRecommendationListItem,
} from '@/entities/first-scene/PlainRecommendationListItem';
import { useAppWidth } from '@/ui/layout/useAppWidth';

import { FollowBadge } from './FollowBadge';
import { RecommendationComposer } from './RecommendationComposer';

type RecommendationListItemProps = {
  chatbotId: string;
  height: number;
  /**
   * Drawn after the scene inside the same card, so it lies on top and an absolutely placed button
   * takes its position from the card.
   */
  floatingButtonComponent?: ReactNode;
};

/** The first scene of a recommended character. People can enter it. */
export function RecommendationListItem({
  chatbotId,
  height,
  floatingButtonComponent,
}: RecommendationListItemProps) {
  const width = useAppWidth();
  const { data: chatbot } = useChatbotById({ chatbotId });
  // Until the character is there, the item draws nothing and does not reserve its height either.
  if (!chatbot) return null;
  return (
    <View style={{ height }}>
      <View style={CARD_STYLE(width)}>
        <PlainRecommendationListItem
          chatbot={chatbot}
          composer={<RecommendationComposer chatbotId={chatbotId} />}
          followBadge={chatbot.uid && <FollowBadge creatorId={chatbot.uid} />}
        />
        {floatingButtonComponent}
      </View>
    </View>
  );
}
