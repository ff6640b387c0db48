import type { TextInputInstance } from 'react-native';

/** Puts the cursor at the end of the text, as phones do. */
export function startTyping(field: TextInputInstance) {
  if (field.isFocused()) return;
  field.focus();
  const element: unknown = field;
  // In a field with several lines, browsers put it before the first letter. They have now scrolled
  // there, so a long text is shown from its beginning.
  if (element instanceof HTMLTextAreaElement) {
    element.setSelectionRange(element.value.length, element.value.length);
  }
}
