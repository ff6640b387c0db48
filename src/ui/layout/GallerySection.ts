import type { ReactNode } from 'react';

/** What a folder of the design system shows of itself in the gallery, from its `gallery.tsx`. */
export type GallerySection = {
  title: string;
  /** Stands on the background of a chat room, not on that of a screen. */
  isInRoom?: boolean;
  /** Drawn as a component of its own, so it may use hooks. */
  render: () => ReactNode;
};
