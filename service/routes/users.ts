import type { User } from '../../src/api/users/contract';
import type { Handlers } from '../handlers';
import { records } from '../records';
import { notFound } from '../Refusal';

/** What only the account itself may read. */
function publicPart(user: User): User {
  const { restrictedModePasswordHash, identity, referrerInfo, myInviteCode, ...shown } = user;
  return shown;
}

export const userRoutes = {
  'GET /users/:id': ({ params, caller }) => {
    const user = records('users').get(params.id);
    if (!user) throw notFound();
    return user.id === caller.id ? user : publicPart(user);
  },
} satisfies Handlers;
