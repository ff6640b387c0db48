import type { Handlers } from '../handlers';
import { records } from '../records';

export const pointRoutes = {
  'GET /user-points': ({ caller }) =>
    records('user-points').get(caller.id) ?? { id: caller.id, amount: 0 },
} satisfies Handlers;
