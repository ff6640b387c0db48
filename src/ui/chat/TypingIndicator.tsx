import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

interface TypingIndicatorProps {
  color: string;
  /** Says who is typing. */
  label?: string;
}

const ROUND = 1200;
const dots = [0, 1, 2];

/** Three dots that take turns. */
export function TypingIndicator({ color, label }: TypingIndicatorProps) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: dots.length,
        duration: ROUND,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn]);

  return (
    <View role="img" aria-label={label} style={styles.dots}>
      {dots.map((dot) => (
        <Animated.View
          key={dot}
          style={[
            styles.dot,
            { backgroundColor: color },
            {
              opacity: turn.interpolate({
                inputRange: [dot, dot + 0.5, dot + 1],
                outputRange: [0.35, 1, 0.35],
                extrapolate: 'clamp',
              }),
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 20 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
