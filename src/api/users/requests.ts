import { httpClient } from '../client/HttpClient';
import { graphqlClient } from '../live/graphqlClient';
import { ON_UPDATE_USER } from '../live/documents';
import type { User } from './contract';

export function getUser(id: string) {
  return httpClient.get({ path: '/users/:id', params: { id } });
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
