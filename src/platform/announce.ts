import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say something that nobody moved to. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
