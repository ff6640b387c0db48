import { httpClient } from '../client/HttpClient';
import { ON_UPDATE_USER } from '../live/documents';
import type { LiveObserver } from '../live/followRecord';
import { graphqlClient } from '../live/graphqlClient';
import type { User, UserUpdate } from './contract';

/**
 * An answer that holds nobody is a failure. Taken for the end of an account, it would sign the person
 * out.
 */
export async function getUser({ id }: { id: string }) {
  const user = await httpClient.get({ path: '/users/:id', params: { id } });
  if (!user?.id) throw new Error('The answer holds no person');
  return user;
}

export function updateUser({ id, data }: { id: string; data: UserUpdate }) {
  return httpClient.put({ path: '/users/:id', params: { id }, body: data });
}

/** Null stands for a deleted account. */
type UserObserver = LiveObserver<User | null>;

export function listenUser({ id, callback, started, error }: UserObserver & { id: string }) {
  return graphqlClient.subscribe(
    { query: ON_UPDATE_USER, variables: { id } },
    {
      next({ data }) {
        if (!data.onUpdateUser?.payload) return;
        const user = JSON.parse(data.onUpdateUser.payload) as User;
        callback(user.deletedAt ? null : user);
      },
      started,
      error(cause) {
        console.error('listenUser error:', cause);
        error(cause);
      },
    },
  );
}
