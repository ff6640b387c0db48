import { hashKey, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { isRefusal, pauseToldBy } from '../client/ApiError';
import { growingPause } from '../client/growingPause';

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
  /**
   * For events that may overtake one another: so many milliseconds after the last of them the service
   * has the last word.
   */
  quietTime?: () => number;
  after: (milliseconds: number, run: () => void) => () => void;
};

const QUESTIONS = { first: 10_000, longest: 60_000 };
const SUBSCRIPTIONS = { first: 30_000, longest: 60_000 };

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
  const { listen, ask, receive, quietTime, after } = source;
  /** Counts events and questions: an answer is out of date as soon as another of them came. */
  let newest = 0;
  /** Questions without an answer, and refused subscriptions, since the last that went well. */
  let silences = 0;
  let refusals = 0;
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
      silences = 0;
      if (state !== undefined && question === newest) receive(state);
    } catch (error) {
      const told = pauseToldBy(error);
      if (question !== newest || (isRefusal(error) && !told)) return;
      const pause = growingPause(silences, QUESTIONS.first, QUESTIONS.longest);
      askAfter(Math.max(pause, told));
      silences += 1;
    }
  };
  const subscribe = () => {
    subscription = listen({
      callback(state) {
        newest += 1;
        receive(state);
        if (quietTime) askAfter(quietTime());
      },
      started() {
        refusals = 0;
        void askNow();
      },
      error() {
        const pause = growingPause(refusals, SUBSCRIPTIONS.first, SUBSCRIPTIONS.longest);
        refusals += 1;
        const unsubscribe = after(pause, () => {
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
