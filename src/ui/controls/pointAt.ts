import { AccessibilityInfo, Platform, type ViewInstance } from 'react-native';

/** Leads a screen reader, and the keyboard of a browser, to a control without pressing it. */
export function pointAt(control: ViewInstance) {
  if (Platform.OS === 'web') control.focus();
  else AccessibilityInfo.sendAccessibilityEvent(control, 'focus');
}
