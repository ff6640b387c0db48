export { KeyboardAvoidingView as KeyboardAvoidingArea } from 'react-native-keyboard-controller';
