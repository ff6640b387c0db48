import type { Handlers } from '../handlers';
import { chatModeRoutes } from './chatModes';
import { feedbackRoutes } from './feedbacks';
import { memoryRoutes } from './memories';
import { messageRoutes } from './messages';
import { personaRoutes } from './personas';
import { pointRoutes } from './points';
import { sessionRoutes } from './session';
import { threadRoutes } from './threads';
import { userRoutes } from './users';

export const routes: Handlers = {
  ...chatModeRoutes,
  ...feedbackRoutes,
  ...memoryRoutes,
  ...messageRoutes,
  ...personaRoutes,
  ...pointRoutes,
  ...sessionRoutes,
  ...threadRoutes,
  ...userRoutes,
};
