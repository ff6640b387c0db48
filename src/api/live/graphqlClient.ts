import { onlineManager } from '@tanstack/react-query';
import { AppState } from 'react-native';

import { GRAPHQL_API_KEY, GRAPHQL_ENDPOINT } from '@/platform/settings';

import { LiveClient } from './LiveClient';

export const graphqlClient = new LiveClient(GRAPHQL_ENDPOINT, GRAPHQL_API_KEY);

AppState.addEventListener('change', (state) => {
  if (state === 'active') graphqlClient.wake();
});
onlineManager.subscribe((isOnline) => {
  if (isOnline) graphqlClient.wake();
});
