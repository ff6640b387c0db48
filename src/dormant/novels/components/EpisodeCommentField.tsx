/*
 * Joins a message field to the mutation that creates a comment on an episode. `useOutgoing`
 * supplies the text and the sending, and `post` stands between it and the field to check the
 * length first. `Manners` gives the field its notice with the rules for comments.
 */
import { StyleSheet, View } from 'react-native';

import type { EpisodeAddress } from '@/api/novels/records';
import { useOutgoing } from '@/dormant/shared/api/messages/useOutgoing';
import { novelTexts } from '@/features/novels/texts';
import { MessageField } from '@/ui/chat/MessageField';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { useCreateChatbotEpisodeCommentMutation } from '../api/comments';

const texts = novelTexts.board;
/**
 * Counted after trimming, in UTF-16 units as `length` does: 300 pass, 301 don't, and an emoji
 * counts as two or more.
 */
const LONGEST = 300;

/** The text field for a comment on an episode. */
export function EpisodeCommentField({ address }: { address: EpisodeAddress }) {
  const toast = useToast();
  const { mutateAsync: create } = useCreateChatbotEpisodeCommentMutation(address);
  // The key holds the episode id, so each episode has its own entry. The toast comes after the
  // awaited request, so a failed one doesn't report success.
  const { send, ...field } = useOutgoing(`comment-${address.episodeId}`, async (text) => {
    await create({ content: text.trim() });
    toast.show({ message: texts.done });
  });

  function post() {
    if (field.text.trim().length <= LONGEST) return send();
    toast.show({ message: texts.tooLong, status: 'error' });
  }

  // `send` was taken out of `field` above, so the field gets `post` and can't go round the length
  // check.
  return <MessageField {...field} send={post} label={texts.placeholder} notice={<Manners />} />;
}

function Manners() {
  const { tokens } = useAppearance();
  return (
    <View style={styles.manners}>
      <ThemedText variant="h14" color={tokens['text-pink-primary']}>
        {texts.manners.title}
      </ThemedText>
      {texts.manners.rules.map((rule) => (
        <ThemedText key={rule} variant="p12">
          {rule}
        </ThemedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  manners: {
    gap: 4,
    padding: 12,
    borderRadius: 10,
    backgroundColor: hexToRGBA(Palette.pink._100, 0.08),
  },
});
