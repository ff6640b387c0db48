/*
 * Tests changes that are shown in the query cache before the service has answered, and what is
 * left of them after a refusal, a confirmation or another fetch. Where the order matters, a test
 * holds the promises itself and settles them one by one, so swapping two such steps would test a
 * different case. The last test leaves the mutation aside and removes a record directly.
 */
import { useQuery } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';

import { patchRecord, removeRecord } from '@/api/cache/patchRecord';
import { ApiError } from '@/api/client/ApiError';
import { renderWithCache } from '@/testing/renderWithCache';
import { useOptimisticMutation } from './useOptimisticMutation';

type Chat = { id: string; title: string };

const chat = (title: string): Chat => ({ id: '1', title });
const other = { id: '2', title: 'other' };

/** An answer that comes when the test says so. */
function held<Answer>() {
  // Each call adds an entry. Thus `waiting[0]` settles the first call and `waiting[1]` the second,
  // and the length says how often the service was asked.
  const waiting: { resolve: (answer: Answer) => void; reject: (error: Error) => void }[] = [];
  const call = () =>
    new Promise<Answer>((resolve, reject) => {
      waiting.push({ resolve, reject });
    });
  return { call, waiting };
}

function renderChats(fetchChats: () => Promise<Chat[]>, send: () => Promise<unknown>) {
  return renderWithCache(() => ({
    list: useQuery({ queryKey: ['chats'], queryFn: fetchChats }),
    rename: useOptimisticMutation({
      mutationFn: send,
      queryKeys: [['chats']],
      // The patch gets the beginning of the keys and an id, and has to find the record itself in
      // plain lists, pages and single entries.
      change: (client, title: string) => patchRecord<Chat>(client, ['chats'], '1', { title }),
    }),
  }));
}

test('a change shows at once everywhere; after a refusal it is undone, and the caller gets the error', async () => {
  const sent = held();
  const { client, result } = renderChats(async () => [chat('old'), other], sent.call);
  await waitFor(() => expect(result.current.list.data).toHaveLength(2));
  // The record is on the second page, so a patch that looked only at the first one would fail.
  const paged = { pages: [{ items: [other] }, { items: [chat('old')] }], pageParams: [0, 1] };
  client.setQueryData(['chats', '1'], chat('old'));
  client.setQueryData(['chats', 'paged'], paged);
  const titles = () => [
    client.getQueryData<Chat[]>(['chats'])?.[0]?.title,
    client.getQueryData<Chat>(['chats', '1'])?.title,
    client.getQueryData<typeof paged>(['chats', 'paged'])?.pages[1]?.items[0]?.title,
  ];

  let outcome: Promise<unknown> = Promise.resolve();
  await act(async () => {
    // The promise is not awaited here, as the refusal comes later and the test would hang. The
    // error is caught at once, so that the rejection becomes a value to examine and doesn't end
    // the test.
    outcome = result.current.rename.mutateAsync('new').catch((error: Error) => error);
  });
  expect(titles()).toEqual(['new', 'new', 'new']);

  // The newer title of somebody else must stay after the refusal.
  client.setQueryData(['chats', '1'], chat('newest'));
  await act(async () => {
    sent.waiting[0]?.reject(new ApiError('FORBIDDEN_WORDS', 400));
    await outcome;
  });
  // The list and the pages still held 'new' and go back to 'old'. The single entry had been
  // overwritten with 'newest', so the undo must not touch it.
  expect(titles()).toEqual(['old', 'newest', 'old']);
  expect(await outcome).toMatchObject({ message: 'FORBIDDEN_WORDS' });
});

test('a list that was being fetched does not bring the old state back', async () => {
  const fetched = held<Chat[]>();
  const sent = held();
  const { result } = renderChats(fetched.call, sent.call);
  await act(async () => fetched.waiting[0]?.resolve([chat('old')]));
  const title = () => result.current.list.data?.[0]?.title;
  await waitFor(() => expect(title()).toBe('old'));

  // This fetch begins before the change, and its answer with the old title arrives after it.
  await act(async () => void result.current.list.refetch());
  await act(async () => result.current.rename.mutate('new'));
  // Once the answer is stored, the mutation undoes its change and makes it again on the new data,
  // so the title is 'new' again.
  await act(async () => fetched.waiting[1]?.resolve([chat('old')]));
  expect(title()).toBe('new');

  // The list is fetched again when the service has made the change.
  expect(fetched.waiting).toHaveLength(2);
  // The list was updated after the mutation had begun, so it may lack the change. It is therefore
  // marked as invalid and fetched a third time.
  await act(async () => sent.waiting[0]?.resolve({}));
  await waitFor(() => expect(fetched.waiting).toHaveLength(3));
  await act(async () => fetched.waiting[2]?.resolve([chat('new, tidied')]));
  await waitFor(() => expect(title()).toBe('new, tidied'));
});

test('a refresh that began before the change does not undo it', async () => {
  const fetched = held<Chat[]>();
  const sent = held();
  const { result } = renderChats(fetched.call, sent.call);
  await act(async () => fetched.waiting[0]?.resolve([chat('old')]));
  // A hook only renders again for values that were read from its result.
  const title = () => result.current.list.data?.[0]?.title;
  expect(title()).toBe('old');
  await act(async () => result.current.rename.mutate('new'));
  await act(async () => void result.current.list.refetch());
  // The confirmation comes while the refresh is still running. That refresh may have read the old
  // state, so a third fetch takes its place, and the answer of the second one is ignored when it
  // arrives below.
  await act(async () => sent.waiting[0]?.resolve({}));
  await act(async () => fetched.waiting[1]?.resolve([chat('old')]));
  await act(async () => fetched.waiting[2]?.resolve([chat('new, tidied')]));
  expect(title()).toBe('new, tidied');
});

test('an answer from before the change brings other news, but not the old state', async () => {
  // One answer for each fetch: the first load, the refresh during the change, and the fetch after
  // the refusal.
  const answers = [[chat('old')], [chat('old'), other], [chat('old')]];
  const sent = held();
  const { client, result } = renderChats(async () => answers.shift() ?? [], sent.call);
  const list = () => client.getQueryData<Chat[]>(['chats']);
  await waitFor(() => expect(list()).toEqual([chat('old')]));

  await act(async () => result.current.rename.mutate('new'));
  // The other record arrives with this answer, and the change is made again on top of it.
  await act(async () => void result.current.list.refetch());
  expect(list()).toEqual([chat('new'), other]);
  // After a refusal, the list is as the service has last sent it.
  await act(async () => sent.waiting[0]?.reject(new ApiError('FORBIDDEN_WORDS', 400)));
  // The other record is gone again, which only the third answer can bring about. An undo alone
  // would have kept it.
  expect(list()).toEqual([chat('old')]);
});

test('of several refused changes nothing stays, even if no refresh succeeds', async () => {
  const sent = held();
  let isOnline = true;
  const { result } = renderChats(async () => {
    if (!isOnline) throw new ApiError('HTTP 502', 502);
    return [chat('old')];
  }, sent.call);
  const title = () => result.current.list.data?.[0]?.title;
  await waitFor(() => expect(title()).toBe('old'));
  // From here on each fetch fails, so the right title can only come from undoing.
  isOnline = false;

  await act(async () => result.current.rename.mutate('new'));
  await act(async () => result.current.rename.mutate('newer'));
  // Both changes are undone, newest first, and only the second is made again, now on 'old'. Its
  // undo therefore leads back to 'old' and not to the refused 'new'.
  await act(async () => sent.waiting[0]?.reject(new ApiError('FORBIDDEN_WORDS', 400)));
  expect(title()).toBe('newer');
  await act(async () => sent.waiting[1]?.reject(new ApiError('FORBIDDEN_WORDS', 400)));
  expect(title()).toBe('old');
});

test('a record leaves the lists but keeps its own entry, and returns if this is undone', () => {
  const { client } = renderWithCache(() => null);
  client.setQueryData(['chats'], { items: [chat('old'), other], total: 2 });
  client.setQueryData(['chats', '1'], chat('old'));
  const undo = removeRecord(client, ['chats'], '1');
  expect(client.getQueryData(['chats'])).toEqual({ items: [other], total: 2 });
  expect(client.getQueryData(['chats', '1'])).toEqual(chat('old'));
  undo();
  // The record returns to its former place, before the other one.
  expect(client.getQueryData(['chats'])).toEqual({ items: [chat('old'), other], total: 2 });
});
