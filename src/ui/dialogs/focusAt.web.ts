import type { TextInputInstance } from 'react-native';

/** With the focus, browsers scroll to the cursor. So the cursor has to be there before. */
export function focusAt(field: TextInputInstance, place: number) {
  const element: unknown = field;
  if (element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement) {
    element.setSelectionRange(place, place);
  }
  field.focus();
}
