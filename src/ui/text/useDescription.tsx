import { useId } from 'react';
import { Platform } from 'react-native';

import { UnseenText } from './UnseenText';

/**
 * What a screen reader says of a control after its name. Browsers read it from `element`, which has to
 * be drawn beside the control.
 */
export function useDescription(text: string | undefined) {
  const id = useId();
  if (!text) return { described: {}, element: null };
  if (Platform.OS !== 'web') return { described: { accessibilityHint: text }, element: null };
  return {
    described: { 'aria-describedby': id },
    element: (
      <UnseenText aria-hidden id={id}>
        {text}
      </UnseenText>
    ),
  };
}
