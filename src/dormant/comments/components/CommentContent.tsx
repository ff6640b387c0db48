/*
 * Shows the text of a comment, translated where possible, with a chip that orders a translation or
 * switches between the two texts. Translations live in the comment record, and local state
 * remembers only whether the person wants the original. An ordered translation therefore appears
 * once the comment prop carries it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ChatbotComment } from '@/api/chatbot-comments/records';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useTranslateCommentMutation } from '../api/mutations';
import { CommentPhotos } from './CommentPhotos';

type CommentContentProps = {
  chatbotId: string;
  comment: ChatbotComment;
  /** Cuts off the text after some lines, and shows an icon in place of the photos. */
  isPreview?: boolean;
};

/**
 * The text of a comment and its photos. If there is a translation into the person's language, that
 * is shown.
 */
export function CommentContent({ chatbotId, comment, isPreview = false }: CommentContentProps) {
  // A comment without a language code counts as Korean, so a person who uses the app in Korean
  // gets no chip on it.
  const { id: commentId, content, languageCode = 'ko', translated, photo } = comment;
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const { mutateAsync: translate, isPending } = useTranslateCommentMutation();
  // Starts as false, so a translation shows as soon as there is one, without a second press.
  const [showsOriginal, setShowsOriginal] = useState(false);
  const isForeign = languageCode !== appLanguage;
  const translation = isForeign ? translated?.[appLanguage] : undefined;
  const isTranslated = translation !== undefined && !showsOriginal;

  // The first press orders a translation. Once one exists, further presses only flip the local
  // state and send nothing.
  const order = () =>
    translation === undefined
      ? translate({ chatbotId, commentId, targetLanguageCode: appLanguage })
      : setShowsOriginal(!showsOriginal);

  // The order of the checks matters, as a running order wins over the rest. For a 'ko' comment in
  // an 'en' app, no translation gives 'orderTranslate', a translation under en gives
  // 'showOriginal', and a press on that gives 'showTranslated'.
  const label = isPending
    ? 'beingTranslated'
    : isTranslated
      ? 'showOriginal'
      : translation === undefined
        ? 'orderTranslate'
        : 'showTranslated';

  return (
    <>
      <ThemedText variant="p14" numberOfLines={isPreview ? 3 : undefined} style={styles.text}>
        {isTranslated ? translation : content}
      </ThemedText>
      {isPreview && photo?.length ? (
        <SvgIcon name="it-is-image" size={16} color={tokens['base-grayscale-semiStrong']} />
      ) : null}
      {!isPreview && Array.isArray(photo) && <CommentPhotos photos={photo} />}
      {isForeign && (
        <Chip
          bold
          status="off"
          disabled={isPending}
          label={translations[`app.ChatbotCommentListItem.${label}`]}
          rightComponent={
            <SvgIcon name="chevron-right" size={12} color={tokens['text-grayscale-tertiary']} />
          }
          onPress={order}
          style={styles.chip}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  chip: { flexDirection: 'row', alignSelf: 'flex-start', gap: 2 },
});
