import { useScreenNavigation } from './useScreenNavigation';

/**
 * Opens a screen on top of others of its kind. While a slow phone is still drawing it, the second tap
 * of a double tap reaches the old screen, and opens nothing more.
 */
export function usePushScreen(): ReturnType<typeof useScreenNavigation>['push'] {
  const navigation = useScreenNavigation();
  return (...screen) => {
    if (navigation.isFocused()) navigation.push(...screen);
  };
}
