/** A browser moves its page by itself. */
export { KeyboardAvoidingView as KeyboardAvoidingArea } from 'react-native';
