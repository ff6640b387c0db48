import { Animated, StyleSheet, View } from 'react-native';

import { useLoopingValue } from '@/ui/display/useLoopingValue';

interface TypingIndicatorProps {
  color: string;
  /** Says who is typing. */
  label?: string;
}

const dots = [0, 1, 2];

/** Three dots that take turns. */
export function TypingIndicator({ color, label }: TypingIndicatorProps) {
  const round = useLoopingValue(1200);
  return (
    <View role="img" aria-label={label} style={styles.dots}>
      {dots.map((dot) => {
        const opacity = round.interpolate({
          inputRange: [dot / 3, (dot + 0.5) / 3, (dot + 1) / 3],
          outputRange: [0.4, 1, 0.4],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={dot} style={[styles.dot, { backgroundColor: color, opacity }]} />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 22 },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
