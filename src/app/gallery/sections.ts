import { threadGallery } from '@/features/thread';
import { gallery as chat } from '@/ui/chat/gallery';
import { gallery as controls } from '@/ui/controls/gallery';
import { gallery as dialogs } from '@/ui/dialogs/gallery';
import { gallery as display } from '@/ui/display/gallery';
import { gallery as icons } from '@/ui/icons/gallery';
import { gallery as identity } from '@/ui/identity/gallery';
import { gallery as layout } from '@/ui/layout/gallery';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { gallery as lists } from '@/ui/lists/gallery';
import { gallery as sheets } from '@/ui/sheets/gallery';
import { gallery as text } from '@/ui/text/gallery';
import { gallery as theme } from '@/ui/theme/gallery';
import { gallery as toasts } from '@/ui/toasts/gallery';
import { gallery as tooltips } from '@/ui/tooltips/gallery';

/** Each folder of the design system shows itself. */
export const sections: readonly GallerySection[] = [
  ...controls,
  ...layout,
  ...dialogs,
  ...sheets,
  ...toasts,
  ...tooltips,
  ...chat,
  ...threadGallery,
  ...identity,
  ...lists,
  ...display,
  ...text,
  ...icons,
  ...theme,
];
