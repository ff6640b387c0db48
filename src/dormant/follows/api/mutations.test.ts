/*
 * Runs the follow and unfollow hooks against a real query cache and a request that the test itself
 * makes fail. It checks the counts while the request is open, after the failure, and for a person
 * who is not cached.
 */
import { act, waitFor } from '@testing-library/react-native';

import { queryKeys } from '@/api/cache/queryKeys';
import { answerWith } from '@/api/retired/retired';
import type { User } from '@/api/users/contract';
import { renderWithCache } from '@/testing/renderWithCache';
import { useCreateFollowRelationMutation, useDeleteFollowRelationMutation } from './mutations';

// The numbers are her followers and my followed people before, then the same two after.
// Unfollowing starts from 0 followers on purpose: 0 - 1 must stay 0, while my count goes from 7 to
// 6.
test.each([
  ['following', 'createFollowRelation', useCreateFollowRelationMutation, 0, 7, 1, 8],
  ['unfollowing', 'deleteFollowRelation', useDeleteFollowRelationMutation, 0, 7, 0, 6],
])(
  '%s changes the counts of cached people at once, and a failure undoes this',
  async (_name, operation, useRelation, followers, following, fewOrMore, ownCount) => {
    // Does nothing until the operation is called, which swaps in the function that rejects its
    // promise.
    let refuse = () => {};
    answerWith(
      operation,
      () => new Promise((_resolve, reject) => (refuse = () => reject(new Error('refused')))),
    );
    const { client, result } = renderWithCache(() => useRelation());
    const her = { id: 'her', followerCount: followers };
    const me = { id: 'me', followingCount: following };
    client.setQueryData<User>(queryKeys.user('her'), her);
    client.setQueryData<User>(queryKeys.user('me'), me);
    const known = (id: string) => client.getQueryData<User>(queryKeys.user(id));

    act(() => result.current.mutate({ from: 'me', to: 'her' }));
    await waitFor(() => expect(known('me')?.followingCount).toBe(ownCount));
    expect(known('her')?.followerCount).toBe(fewOrMore);
    await act(async () => refuse());
    await waitFor(() => expect(known('me')).toEqual(me));
    expect(known('her')).toEqual(her);

    act(() => result.current.mutate({ from: 'me', to: 'stranger' }));
    await waitFor(() => expect(known('me')?.followingCount).toBe(ownCount));
    expect(known('stranger')).toBeUndefined();
  },
);
