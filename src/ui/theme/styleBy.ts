import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

type Style = ViewStyle & TextStyle & ImageStyle;

/**
 * A style that depends on one value, made once for each. What is drawn a hundred times on a screen
 * takes its styles from here or from `StyleSheet.create`: the browser names a class for those, and
 * reads any other object property by property, for each element and at each drawing.
 */
export function styleBy<Value extends string | number>(make: (value: Value) => Style) {
  const made = new Map<Value, Style>();
  return (value: Value): Style => {
    const known = made.get(value);
    if (known) return known;
    const { style } = StyleSheet.create({ style: make(value) });
    made.set(value, style);
    return style;
  };
}

export const textColor = styleBy((color: string) => ({ color }));
export const backgroundColor = styleBy((color: string) => ({ backgroundColor: color }));
