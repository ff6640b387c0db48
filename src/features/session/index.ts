export { AccountScreen } from './screens/AccountScreen';
export { SignInScreen } from './screens/SignInScreen';
