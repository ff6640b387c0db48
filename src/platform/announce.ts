import { AccessibilityInfo } from 'react-native';

/** Makes a screen reader say something that does not have the focus. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
