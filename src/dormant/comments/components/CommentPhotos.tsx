/*
 * Shows photos as strips of a fixed height and lets one at a time open to its own proportions. A
 * press opens or closes a photo and, if its proportions are unknown, asks for its size. The answer
 * arrives later and changes the layout from the strip to the right shape.
 */
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { Palette } from '@/ui/theme/palette';

/**
 * Also the height of an opened photo until its proportions are known.
 */
const CUT_HEIGHT = 200;

/** The photos of a comment, cropped to a strip. A press shows a whole photo. */
export function CommentPhotos({ photos }: { photos: readonly string[] }) {
  const { translations } = useTranslations();
  const { height } = useWindowDimensions();
  // Holds the index rather than the uri, so if the same photo is listed twice, only the pressed
  // one opens. Null means that all are closed.
  const [expanded, setExpanded] = useState<number | null>(null);
  const [proportions, setProportions] = useState<Partial<Record<string, number>>>({});

  function toggle(index: number, uri: string) {
    setExpanded(index === expanded ? null : index);
    // A known size is not asked for again. A failure stores nothing, so the next press on that
    // photo tries once more.
    if (proportions[uri]) return;
    Image.getSize(
      uri,
      (width, length) => setProportions((known) => ({ ...known, [uri]: width / length })),
      // If the size is unknown, the photo is still shown, with the height of the strip.
      () => {},
    );
  }

  return photos.map((uri, index) => {
    const isExpanded = index === expanded;
    // A photo of 1200 by 800 has the ratio 1.5 and is 240 high at a width of 360. A tall one of
    // 300 by 900 would be 1080 high, but in a window of 800 it stops at 560, and 'contain' still
    // shows it whole.
    const aspectRatio = isExpanded ? proportions[uri] : undefined;
    return (
      <Touchable
        key={index}
        aria-label={translations['ui.photo']}
        aria-expanded={isExpanded}
        onPress={() => toggle(index, uri)}
        style={[
          styles.photo,
          aspectRatio ? { aspectRatio, maxHeight: height * 0.7 } : styles.strip,
        ]}
      >
        <RemoteImage
          uri={uri}
          fit={isExpanded ? 'contain' : 'cover'}
          style={[StyleSheet.absoluteFill, styles.rounded]}
        />
        <View style={styles.mark}>
          <SvgIcon name={isExpanded ? 'minimize' : 'maximize'} size={14} color={Palette.base._0} />
        </View>
      </Touchable>
    );
  });
}

const styles = StyleSheet.create({
  photo: { width: '100%' },
  strip: { height: CUT_HEIGHT },
  rounded: { borderRadius: 10 },
  mark: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
