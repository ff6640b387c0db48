/*
 * Shows the chosen photos in a horizontal strip, each with a button to remove it. The strip keeps
 * no state: it reports the position of the photo, and the owner of the list has to pass a new one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { RemoteImage } from '@/ui/display/RemoteImage';

import type { ChatPhoto } from '../api/uploadImage';

type SelectedChatPhotoProps = {
  photos: readonly ChatPhoto[];
  /**
   * Gets the position in photos, not an id, so one of two equal photos can be removed. The keys
   * contain the position for the same reason.
   */
  onRemovePhoto: (index: number) => void;
};

/** The photos that will be sent with the next message. */
export function SelectedChatPhoto({ photos, onRemovePhoto }: SelectedChatPhotoProps) {
  const { translations } = useTranslations();
  // Without photos, not even the padding of the strip takes up space.
  if (photos.length === 0) return null;
  return (
    <ScrollView horizontal keyboardShouldPersistTaps="handled" contentContainerStyle={styles.strip}>
      {photos.map(({ id, uri }, index) => (
        <View key={`${index}-${id ?? uri}`}>
          <RemoteImage uri={uri} fit="contain" style={styles.photo} />
          <IconButton
            name="close"
            label={translations['ui.remove']}
            size={24}
            iconSize={14}
            onPress={() => onRemovePhoto(index)}
            style={styles.remove}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8, padding: 12 },
  photo: { width: 80, height: 80, borderRadius: 8 },
  remove: { position: 'absolute', top: 2, right: 2 },
});
