export { AuthContainer } from './AuthContainer';
export { BlockedUserScreen } from './screens/BlockedUserScreen';
export { ChinaSignInScreen } from './screens/ChinaSignInScreen';
export { RestrictedModeScreenGuard } from './components/RestrictedModeScreenGuard';
