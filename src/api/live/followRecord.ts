import { hashKey, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { isRefusal } from '../client/ApiError';

export type LiveObserver<State> = {
  callback: (state: State) => void;
  /** The subscription begins, also after a loss of the connection. */
  started: () => void;
  /** The subscription was refused, or has ended for good. */
  error: (error: Error) => void;
};

type Source<State> = {
  cache: QueryClient;
  /** Names the record: all who follow it share one subscription. */
  queryKey: QueryKey;
  listen: (observer: LiveObserver<State>) => { unsubscribe: () => void };
  /** Nothing comes back where the source puts the answer in its place by itself. */
  ask: () => Promise<State | void>;
  receive: (state: State) => void;
  /** For events that may overtake one another: once they have ended, the service has the last word. */
  asksWhenQuiet?: boolean;
  after: (milliseconds: number, run: () => void) => () => void;
};

const QUIET = 1_000;
const NEXT_QUESTION = 10_000;
const NEXT_SUBSCRIPTION = 30_000;

const followed = new WeakMap<QueryClient, Map<string, { followers: number; end: () => void }>>();

/**
 * Keeps a record as the service has it until the returned function is called. Events that are missed
 * never come again, so the service is asked whenever the subscription begins.
 */
export function followRecord<State>(source: Source<State>): () => void {
  const records = followed.get(source.cache) ?? new Map();
  followed.set(source.cache, records);
  const name = hashKey(source.queryKey);
  const following = records.get(name) ?? { followers: 0, end: subscribeAndAsk(source) };
  records.set(name, following);
  following.followers += 1;
  return () => {
    following.followers -= 1;
    if (following.followers > 0) return;
    records.delete(name);
    following.end();
  };
}

function subscribeAndAsk<State>(source: Source<State>): () => void {
  const { listen, ask, receive, asksWhenQuiet, after } = source;
  /** Counts events and questions: an answer is out of date as soon as another of them came. */
  let newest = 0;
  let callOffQuestion = () => {};
  let subscription = { unsubscribe() {} };

  const askAfter = (pause: number) => {
    callOffQuestion();
    callOffQuestion = after(pause, () => void askNow());
  };
  const askNow = async () => {
    callOffQuestion();
    const question = ++newest;
    try {
      const state = await ask();
      if (state !== undefined && question === newest) receive(state);
    } catch (error) {
      if (question === newest && !isRefusal(error)) askAfter(NEXT_QUESTION);
    }
  };
  const subscribe = () => {
    subscription = listen({
      callback(state) {
        newest += 1;
        receive(state);
        if (asksWhenQuiet) askAfter(QUIET);
      },
      started: () => void askNow(),
      error() {
        const unsubscribe = after(NEXT_SUBSCRIPTION, () => {
          subscribe();
          // It may be refused again; until it is not, this is all that is heard of the record.
          void askNow();
        });
        subscription = { unsubscribe };
      },
    });
  };

  subscribe();
  return () => {
    newest += 1;
    callOffQuestion();
    subscription.unsubscribe();
  };
}
