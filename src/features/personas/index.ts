export { UserMultiProfileButton } from './components/UserMultiProfileButton';
