import type { Method } from './contract';

export type RequestSettings = {
  /** In which the request began. */
  session: symbol;
  method: Method;
  headers: Record<string, string>;
  body?: string;
  /** After so many milliseconds without an answer it is given up. */
  limit: number;
};

/** With its whole body: a connection can break in the middle of it. */
export type ReceivedAnswer = Pick<Response, 'ok' | 'status' | 'headers'> & { text: string };
export type RequestFunction = (
  address: string,
  settings: RequestSettings,
) => Promise<ReceivedAnswer>;

/** Stands between a request and the network: it may change what is sent, or send it again. */
export type RequestStep = (next: RequestFunction) => RequestFunction;
