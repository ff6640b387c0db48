import { randomUUID } from 'node:crypto';

import type { UserMultiProfile } from '../../src/api/personas/contract';
import { records, remove, save } from '../records';
import { fieldsOf, isOneOf, isText, isTextUpTo } from '../requests/fieldsOf';
import type { Handlers } from '../requests/handlers';
import { ownPersona } from '../rules/owned';

type Fields = Omit<UserMultiProfile, 'id'>;

/** The limits of the app's form, for the languages with the longest texts. */
const isShort = isTextUpTo(20);
const isLong = isTextUpTo(700);

const checks = {
  name: isShort,
  gender: isOneOf('MALE', 'FEMALE', 'OTHER'),
  profileImageUrl: isText,
  age: isShort,
  job: isShort,
  basicInfo: isLong,
  speechPattern: isLong,
};

const done = { success: true };

export const personaRoutes = {
  'GET /user-multi-profiles': ({ caller }) =>
    [...records('user-multi-profiles').values()].filter(({ userId }) => userId === caller.id),
  'GET /user-multi-profiles/:id': ({ params, caller }) => ownPersona(caller, params.id),
  'POST /user-multi-profiles': ({ body, caller }) =>
    save('user-multi-profiles', {
      ...fieldsOf<Fields>(body, checks, ['name']),
      id: randomUUID(),
      userId: caller.id,
    }),
  'PUT /user-multi-profiles/:id': ({ params, body, caller }) => {
    const persona = ownPersona(caller, params.id);
    save('user-multi-profiles', { ...persona, ...fieldsOf<Partial<Fields>>(body, checks) });
    return done;
  },
  'DELETE /user-multi-profiles/:id': ({ params, caller }) => {
    remove('user-multi-profiles', ownPersona(caller, params.id).id);
    return done;
  },
} satisfies Handlers;
