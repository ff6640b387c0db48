export { UserMultiProfileButton } from './components/UserMultiProfileButton';
export { UserMultiProfileFormScreen } from './screens/UserMultiProfileFormScreen';
export { UserMultiProfileListScreen } from './screens/UserMultiProfileListScreen';
