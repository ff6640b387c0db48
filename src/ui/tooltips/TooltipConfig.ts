import type { ReactNode, RefObject } from 'react';
import type { ViewInstance } from 'react-native';

export type Anchor = RefObject<ViewInstance | null>;

/** A short explanation that points at one element of a screen, its anchor. */
export type TooltipConfig = {
  id: string;
  content: ReactNode;
  /** Shown once on each device. */
  persistent?: boolean;
  placement?: {
    /** "auto" is where more space is. */
    position?: 'auto' | 'top' | 'bottom';
    /** Between the anchor and the tooltip. */
    offset?: number;
    anchorRef?: Anchor;
  };
  style?: {
    showArrow?: boolean;
    /** Of the layer over the rest of the screen. */
    dimOpacity?: number;
    borderRadius?: number;
    /** Of the gap in the layer, through which the anchor is seen. */
    spotlightBorderRadius?: number;
  };
  interaction?: {
    /** A press on the anchor reaches it. */
    allowAnchorClick?: boolean;
    closeOnAnchorClick?: boolean;
    onAnchorClick?: () => void;
    /** Not called when another tooltip takes the place at once. */
    onClose?: () => void;
  };
  queue?: {
    /** The highest comes first. */
    priority?: number;
    /** False: takes the place of the tooltip that is shown. */
    sequential?: boolean;
  };
};
