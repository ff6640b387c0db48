/*
 * Draws a remote picture as wide as its parent and, when there is a `url`, hands that to
 * `useOpenWebAddress` on a press.
 */
import { StyleSheet } from 'react-native';

import { novelTexts } from '@/features/novels/texts';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { useOpenWebAddress } from '@/ui/toasts/useOpenWebAddress';

type ChatbotNovelSystemBannerProps = {
  /**
   * Without an address, or with an empty one, a press does nothing.
   */
  url?: string;
  imageUrl?: string;
  /** Width divided by height. */
  aspectRatio?: number;
};

/** A picture from the service. A press opens a page. */
export function ChatbotNovelSystemBanner({
  url,
  imageUrl,
  aspectRatio,
}: ChatbotNovelSystemBannerProps) {
  const open = useOpenWebAddress();
  return (
    <Touchable
      role="link"
      aria-label={novelTexts.page.banner}
      onPress={() => (url ? open(url) : undefined)}
    >
      <RemoteImage uri={imageUrl} style={[styles.picture, { aspectRatio }]} />
    </Touchable>
  );
}

/**
 * The height follows from the width and the ratio: 350 wide with a ratio of 2 gives 175.
 */
const styles = StyleSheet.create({ picture: { width: '100%', borderRadius: 21 } });
