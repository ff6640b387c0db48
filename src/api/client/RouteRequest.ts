import type { BodyOf, ParamsOf, QueryOf, Route } from '../contract';
import type { Method } from './contract';
import type { queryText } from './requestPath';

export type RequestOptions = {
  headers?: Record<string, string>;
  /**
   * Whether it is sent again while no answer comes. By default PUT and DELETE are: made twice, such a
   * change is the same as made once.
   */
  isRepeated?: boolean;
  /** After so many milliseconds without an answer a request that is not repeated is given up. */
  limit?: number;
};

export type RouteOf<M extends Method, Path extends string> = Extract<Route, `${M} ${Path}`>;

/** A part of the request with its type, or `{}` for calls that have no such part. */
type Part<Name extends string, Value> = [Value] extends [never]
  ? unknown
  : Partial<Value> extends Value
    ? { [K in Name]?: Value }
    : { [K in Name]: Value };

type Params<R extends Route> = keyof ParamsOf<R> extends never ? never : ParamsOf<R>;

/** What one row of the contract asks for. */
export type RouteRequest<R extends Route, Path extends string> = {
  path: Path;
  options?: RequestOptions;
} & Part<'params', Params<R>> &
  Part<'query', QueryOf<R>> &
  Part<'body', BodyOf<R>>;

/** The same for code that serves all rows. */
export type AnyRequest = {
  path: string;
  params?: Record<string, string>;
  query?: Parameters<typeof queryText>[0];
  body?: unknown;
  options?: RequestOptions;
};
