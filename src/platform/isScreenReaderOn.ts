import { AccessibilityInfo, Platform } from 'react-native';

/** Browsers do not tell, and their screen readers follow the focus of the keyboard anyway. */
export const isScreenReaderOn = async (): Promise<boolean> =>
  Platform.OS !== 'web' && AccessibilityInfo.isScreenReaderEnabled();
