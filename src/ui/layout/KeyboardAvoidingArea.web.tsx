/** Browsers scroll the focused field into view by themselves. */
export { KeyboardAvoidingView as KeyboardAvoidingArea } from 'react-native';
