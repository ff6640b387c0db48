import { Platform, type ViewStyle } from 'react-native';

/**
 * For `StyleSheet.create`: a gradient from top to bottom that costs no element of its own, where a
 * list has a hundred of them.
 */
export const verticalGradient = (...colors: readonly string[]): ViewStyle => {
  const gradient = `linear-gradient(${colors.join(', ')})`;
  return Platform.select<object>({
    web: { backgroundImage: gradient },
    default: { experimental_backgroundImage: gradient },
  });
};
