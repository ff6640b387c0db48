import type { TextInputInstance } from 'react-native';

/** Phones begin at the end of a text, or go on where the person has typed before. */
export function startTyping(field: TextInputInstance) {
  if (field.isFocused()) return;
  field.focus();
  const element: unknown = field;
  // In a field with several lines, browsers begin before the first letter. They have now scrolled there,
  // so a long text is shown from its beginning.
  if (element instanceof HTMLTextAreaElement && element.selectionEnd === 0) {
    element.setSelectionRange(element.value.length, element.value.length);
  }
}
