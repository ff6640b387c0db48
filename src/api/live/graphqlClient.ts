import { GRAPHQL_API_KEY, GRAPHQL_ENDPOINT } from '@/platform/settings';

import { atEachReturn } from '../client/atEachReturn';
import { LiveClient } from './LiveClient';

export const graphqlClient = new LiveClient(GRAPHQL_ENDPOINT, GRAPHQL_API_KEY);

atEachReturn(() => graphqlClient.wake());
