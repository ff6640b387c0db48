import type { Handlers } from '../handlers';
import { pointRoutes } from './points';
import { sessionRoutes } from './session';
import { userRoutes } from './users';

export const routes: Handlers = { ...pointRoutes, ...sessionRoutes, ...userRoutes };
