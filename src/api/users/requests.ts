import { httpClient } from '../client/HttpClient';
import { ON_UPDATE_USER } from '../live/documents';
import { graphqlClient } from '../live/graphqlClient';
import type { User, UserUpdate } from './contract';

export function getUser({ id }: { id: string }) {
  return httpClient.get({ path: '/users/:id', params: { id } });
}

export function updateUser({ id, data }: { id: string; data: UserUpdate }) {
  return httpClient.put({ path: '/users/:id', params: { id }, body: data });
}

type UserListener = {
  id: string;
  /** Null stands for a deleted account. */
  callback: (user: User | null) => void;
  /** The subscription begins, also after a loss. */
  started?: () => void;
};

export function listenUser({ id, callback, started }: UserListener) {
  return graphqlClient.subscribe(
    { query: ON_UPDATE_USER, variables: { id } },
    {
      next({ data }) {
        if (!data.onUpdateUser?.payload) return;
        const user = JSON.parse(data.onUpdateUser.payload) as User;
        callback(user.deletedAt ? null : user);
      },
      error: (error) => console.error('listenUser error:', error),
      started,
    },
  );
}
