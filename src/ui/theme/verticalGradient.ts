import { Platform, type ViewStyle } from 'react-native';

/**
 * The style of a view whose colour changes from top to bottom. `LinearGradient` is for all other
 * directions: it measures itself, so in browsers it lies on its side for a moment whenever its
 * screen shows again.
 */
export const verticalGradient = (...colors: readonly string[]): ViewStyle => {
  const gradient = `linear-gradient(${colors.join(', ')})`;
  return Platform.select<object>({
    web: { backgroundImage: gradient },
    default: { experimental_backgroundImage: gradient },
  });
};
