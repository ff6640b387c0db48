/*
 * Lets a person write a comment or a reply, with at most one photo. The text and its sending are
 * handled by useOutgoing, whose result is spread into the message field, while the photo is held
 * by the image picker hook. On sending, both go to the create mutation together with the app's
 * language. The photo is cleared only after that succeeds. A blocked person sees a reason in place
 * of normal use.
 */
import { StyleSheet, View } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { useOutgoing } from '@/dormant/shared/api/messages/useOutgoing';
import { useImageCropPicker } from '@/features/device';
import { useTranslations } from '@/i18n/useTranslations';
import { MessageField } from '@/ui/chat/MessageField';
import { IconButton } from '@/ui/controls/IconButton';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { useAppearance, useConversationTheme } from '@/ui/theme/useAppearance';

import { useChatbotCommentCreateMutation } from '../api/mutations';

/**
 * Without a commentId the text becomes a comment on the board, and with one it becomes a reply.
 */
type ChatbotCommentFieldProps = {
  chatbotId: string;
  /** The comment that the person replies to. */
  commentId?: string;
};

/**
 * The text field for a comment, which can also have a photo. If the service refuses the comment,
 * the text stays.
 */
export function ChatbotCommentField({ chatbotId, commentId }: ChatbotCommentFieldProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const { background } = useConversationTheme().screen;
  // Without a signed-in user this is undefined, and no barrier is shown.
  const isBarred = useAuthUser()?.isChatbotCommentBlocked;
  const { mutateAsync: post } = useChatbotCommentCreateMutation();
  const { selectedImages, setSelectedImages, openImagePicker } = useImageCropPicker();
  // Only the first image is used. With none this is undefined, which hides the preview and makes
  // the mutation skip the upload.
  const picture = selectedImages[0]?.path;
  // The first argument names the conversation by character: for 'miho' it is 'comment-miho'. The
  // prefix keeps it apart from names built from the bare id.
  const outgoing = useOutgoing(`comment-${chatbotId}`, async (content) => {
    // The language sent is the one the app is set to, not one detected from the text.
    await post({ chatbotId, commentId, content, languageCode: appLanguage, picture });
    // This must follow the wait. If the request fails it is not reached, so the photo stays beside
    // the text for another try.
    setSelectedImages([]);
  });

  // The cross on the preview empties the same list that a successful post empties, so both ways
  // lead back to a field without a photo.
  return (
    <View style={{ backgroundColor: background._30 }}>
      {picture && (
        <View style={styles.photo}>
          <RemoteImage uri={picture} label={translations['ui.photo']} style={styles.thumbnail} />
          <IconButton
            name="close"
            label={translations['ui.remove']}
            size={24}
            color={Palette.base._0}
            onPress={() => setSelectedImages([])}
            style={styles.remove}
          />
        </View>
      )}
      <MessageField
        {...outgoing}
        label={translations['app.chatbotCommentModal.input.defaultPlaceholder']}
        barrier={
          isBarred ? { reason: translations['app.chatbotProfile.comment.restrict'] } : undefined
        }
        start={
          <IconButton
            name="camera"
            label={translations['ui.add_photo']}
            onPress={() => openImagePicker()}
            style={{ backgroundColor: tokens['base-grayscale-background'] }}
          />
        }
      />
      <ThemedText variant="p10" color={tokens['text-grayscale-secondary']} style={styles.notice}>
        {translations['app.chatbotProfile.comment.image.upload.notice']}
      </ThemedText>
    </View>
  );
}

/**
 * The remove button lies over the corner of the thumbnail, and its half-transparent black keeps
 * the icon visible on bright pictures.
 */
const styles = StyleSheet.create({
  photo: { alignSelf: 'flex-start', marginHorizontal: 12, marginTop: 8 },
  thumbnail: { width: 80, height: 80, borderRadius: 10 },
  remove: { position: 'absolute', top: 4, right: 4, backgroundColor: 'rgba(0,0,0,0.5)' },
  notice: { paddingHorizontal: 12, paddingBottom: 8 },
});
