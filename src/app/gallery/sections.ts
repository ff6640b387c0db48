import { gallery as controls } from '@/ui/controls/gallery';
import { gallery as icons } from '@/ui/icons/gallery';
import { gallery as layout } from '@/ui/layout/gallery';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { gallery as text } from '@/ui/text/gallery';
import { gallery as theme } from '@/ui/theme/gallery';

/** Each folder of the design system shows itself. */
export const sections: readonly GallerySection[] = [
  ...controls,
  ...layout,
  ...text,
  ...icons,
  ...theme,
];
