export { prepareHome } from './prepareHome';
export { HomeScreen } from './screens/HomeScreen';
