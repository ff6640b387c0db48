import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from '@/app/App';

// Expo's Android project starts "main", the publisher's shell starts "Vantle".
AppRegistry.registerComponent('Vantle', () => App);
registerRootComponent(App);
