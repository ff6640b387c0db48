import { AccessibilityInfo, Keyboard, type TextInputInstance } from 'react-native';

import { isScreenReaderOn } from '@/platform/isScreenReaderOn';

import { startTyping } from './startTyping';

/**
 * Brings a person to a field that needs them. With a screen reader the keyboard stays closed, since
 * its opening would be said in place of the field.
 */
export async function leadTo(field: TextInputInstance) {
  if (!Keyboard.isVisible() && (await isScreenReaderOn())) {
    AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
  } else {
    startTyping(field);
  }
}
