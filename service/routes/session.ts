import type { Handlers } from '../handlers';
import { now } from '../clock';
import { fieldsOf, isText } from '../fieldsOf';
import { records, save } from '../records';
import { Refusal } from '../Refusal';
import { accountOf } from '../tokens';

type Identity = { id: string; identityToken: string; idp: string };

export const sessionRoutes = {
  'POST /me': ({ body }) => {
    const { id, identityToken, idp } = fieldsOf<Identity>(
      body,
      { id: isText, identityToken: isText, idp: isText },
      ['id', 'identityToken', 'idp'],
    );
    if (accountOf(identityToken) !== id) throw new Refusal(401, 'UNAUTHORIZED');
    const known = records('users').get(id);
    if (known?.deletedAt) throw new Refusal(401, 'UNAUTHORIZED');
    if (known) return known;
    save('user-points', { id, amount: 0 });
    return save('users', { id, signInMethod: idp, createdAt: now() });
  },
} satisfies Handlers;
