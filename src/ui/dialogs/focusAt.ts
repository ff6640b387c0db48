import type { TextInputInstance } from 'react-native';

/**
 * Gives a field the focus, and puts the cursor there once. The property `selection` would hold it
 * there, and disturb keyboards that put words together, as those for Chinese do.
 */
export function focusAt(field: TextInputInstance, place: number) {
  field.focus();
  field.setSelection(place, place);
}
