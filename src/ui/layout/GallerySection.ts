import type { ReactNode } from 'react';

/** The examples that a folder of the design system shows in the gallery, from its `gallery.tsx`. */
export type GallerySection = {
  title: string;
  /** Stands on the background of a chat room, not on that of a screen. */
  isInRoom?: boolean;
  /** Rendered as a component, so it may use hooks. */
  render: () => ReactNode;
};
