import { onlineManager } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

type MessagePictureProps = {
  uri: string;
  /** Describes the picture for screen readers. */
  label?: string;
  style: StyleProp<ImageStyle>;
};

/**
 * A picture in a message, not cropped. If it can't be loaded, it says so. It tries again after a
 * press, and by itself when the phone has a network again.
 */
export function MessagePicture({ uri, label, style }: MessagePictureProps) {
  const { translations } = useTranslations();
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return undefined;
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) setFailed(false);
    });
  }, [hasFailed]);
  if (!hasFailed) {
    return (
      <RemoteImage
        uri={uri}
        fit="contain"
        label={label ?? translations['ui.photo']}
        onError={() => setFailed(true)}
        style={style}
      />
    );
  }
  return (
    <View style={style}>
      <Touchable onPress={() => setFailed(false)} style={styles.failure}>
        <ThemedText variant="p12" color={Palette.base._80} style={styles.centred}>
          {translations['ui.load_failed']}
        </ThemedText>
        <ThemedText variant="h12" color={Palette.base._100} style={styles.centred}>
          {translations['ui.retry']}
        </ThemedText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Palette.base._10,
  },
  centred: { textAlign: 'center' },
});
