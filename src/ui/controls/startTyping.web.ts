import type { TextInputInstance } from 'react-native';

export const startTyping = (field: TextInputInstance) => field.focus();
