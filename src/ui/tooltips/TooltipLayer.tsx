import { useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

import { AnnouncedBox } from '@/ui/layout/AnnouncedBox';
import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { useAppearance } from '@/ui/theme/useAppearance';

import { pressAnchor } from './pressAnchor';
import type { TooltipConfig } from './TooltipConfig';
import { type Box, useAnchorBox } from './useAnchorBox';

const MARGIN = 20;
const ARROW = 14;

type TooltipLayerProps = {
  tooltip: TooltipConfig;
  hide: () => void;
};

/**
 * Dims the screen around the anchor of a tooltip. A touch beside the anchor closes the tooltip and
 * does nothing else; one on the anchor reaches it, unless it may not be pressed.
 */
export function TooltipLayer({ tooltip, hide }: TooltipLayerProps) {
  const { placement, style, interaction } = tooltip;
  const layerRef = useRef<ViewInstance>(null);
  const boxes = useAnchorBox(layerRef, placement?.anchorRef);

  useHardwareBackButton(() => {
    hide();
    return true;
  }, boxes !== undefined);

  return (
    <View ref={layerRef} style={styles.layer}>
      {boxes && (
        <>
          <Dim {...boxes} {...style} onPress={hide} />
          {!interaction?.allowAnchorClick && (
            <Cover style={boxes.anchor} onPress={() => pressAnchor(tooltip, hide)} />
          )}
          <Bubble {...boxes} tooltip={tooltip} hide={hide} />
        </>
      )}
    </View>
  );
}

type CoverProps = {
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/**
 * Takes touches, and is nothing to screen readers. In a browser a press ends with the click, which
 * would hit what lies below if the tooltip closed any earlier.
 */
const Cover = ({ onPress, style }: CoverProps) => (
  <Pressable
    aria-hidden
    accessible={false}
    tabIndex={-1}
    onPress={onPress}
    style={[styles.placed, style]}
  />
);

type Boxes = { layer: Box; anchor: Box };

type DimProps = Boxes & {
  dimOpacity?: number;
  spotlightBorderRadius?: number;
  onPress: () => void;
};

/** Four boxes around the anchor, and the corners that make the gap between them round. */
function Dim({
  layer,
  anchor,
  dimOpacity = 0.3,
  spotlightBorderRadius: radius = 8,
  onPress,
}: DimProps) {
  const { left, top, width, height } = anchor;
  const color = `rgba(0, 0, 0, ${dimOpacity})`;
  const sides: ViewStyle[] = [
    { top: 0, left: 0, right: 0, height: top },
    { top: top + height, left: 0, right: 0, height: layer.height - top - height },
    { top, left: 0, width: left, height },
    { top, left: left + width, right: 0, height },
  ];
  return (
    <>
      {sides.map((side, index) => (
        <Cover key={index} onPress={onPress} style={[side, { backgroundColor: color }]} />
      ))}
      <View style={[styles.placed, styles.gap, anchor]}>
        <View
          style={{
            position: 'absolute',
            inset: -radius,
            borderWidth: radius,
            borderRadius: 2 * radius,
            borderColor: color,
          }}
        />
      </View>
    </>
  );
}

function Bubble({ layer, anchor, tooltip, hide }: Boxes & TooltipLayerProps) {
  const { placement, style, content } = tooltip;
  const { tokens } = useAppearance();
  const [height, setHeight] = useState<number>();
  const offset = placement?.offset ?? 8;
  const above = anchor.top;
  const below = layer.height - anchor.top - anchor.height;
  const needed = (height ?? 0) + offset + MARGIN;

  const wanted = placement?.position ?? 'auto';
  const isAbove =
    wanted === 'auto' || (wanted === 'top' ? above : below) < needed
      ? above > below
      : wanted === 'top';
  const distance = isAbove
    ? { bottom: Math.min(layer.height - above + offset, layer.height - needed) }
    : { top: Math.min(layer.height - below + offset, layer.height - needed) };
  const backgroundColor = tokens['base-grayscale-background'];
  const arrowLeft = anchor.left + anchor.width / 2 - MARGIN - ARROW / 2;

  return (
    <AnnouncedBox
      role="alert"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.placed,
        styles.bubble,
        distance,
        // Its height decides on which side of the anchor it stands.
        { backgroundColor, borderRadius: style?.borderRadius ?? 12, opacity: height ? 1 : 0 },
      ]}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={hide} style={styles.content}>
        {style?.showArrow !== false && (
          <View
            style={[
              styles.arrow,
              { left: arrowLeft, backgroundColor },
              isAbove ? { bottom: -ARROW / 2 } : { top: -ARROW / 2 },
            ]}
          />
        )}
        {content}
      </Pressable>
    </AnnouncedBox>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  placed: { position: 'absolute' },
  gap: { overflow: 'hidden', pointerEvents: 'none' },
  bubble: { left: MARGIN, right: MARGIN },
  content: { padding: 16 },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    transform: [{ rotate: '45deg' }],
  },
});
