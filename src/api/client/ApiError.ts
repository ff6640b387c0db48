import { refusalCodes } from './contract';

/**
 * Any answer other than success. A request without an answer fails with the platform's own error
 * instead.
 */
export class ApiError extends Error {
  override readonly name = 'ApiError';

  constructor(
    /** The service's code, such as "FORBIDDEN_WORDS", or "HTTP 502" if a gateway has answered. */
    message: string,
    readonly status: number,
    /**
     * The number of milliseconds after which the service wants the next request, if it has said so.
     */
    readonly retryAfter?: number,
  ) {
    super(message);
  }
}

/** How long the service wants no further request, in milliseconds. Usually it asks for no pause. */
export const pauseToldBy = (error: unknown): number =>
  error instanceof ApiError ? (error.retryAfter ?? 0) : 0;

/** The person who started the request has signed out. The next person reads nothing about it. */
export class SessionEnded extends Error {
  override readonly name = 'SessionEnded';
}

/**
 * A change was sent again and again, but got no answer. Nobody knows whether the service has made
 * it. `cause` is the last failure.
 */
export class Unconfirmed extends Error {
  override readonly name = 'Unconfirmed';
  constructor(cause: unknown) {
    super('The change is not confirmed', { cause });
  }
}

/**
 * A 404 without a code of the service, or an answer without the requested record. Either the record
 * is gone, or a gateway or a public network has answered instead of the service.
 */
export class EmptyAnswer extends Error {
  override readonly name = 'EmptyAnswer';
}

/**
 * The record does not exist, which is different from a failed request. The service may also say
 * this with an empty answer. `unlessGone` and, for changes, `HttpClient` turn such answers into
 * this error.
 */
export function isMissing(error: unknown): boolean {
  return error instanceof ApiError && error.status === 404;
}

/**
 * The same, but also true for an empty answer, which may come from a gateway. For code that cannot
 * wait until it is certain.
 */
export const isMissingOrEmpty = (error: unknown) =>
  isMissing(error) || error instanceof EmptyAnswer;

/**
 * Whether the message is a code of the service, such as "FORBIDDEN". A gateway writes sentences.
 */
export const hasServiceCode = ({ message }: ApiError) => /^[A-Z][A-Z_]+$/.test(message);

/**
 * For the `catch` of a query: returns null if the record does not exist, or if the person may not
 * see it.
 */
export function nullIfGone(error: unknown): null {
  const isWithheld = error instanceof ApiError && error.status === 403 && hasServiceCode(error);
  if (isMissing(error) || isWithheld) return null;
  throw error;
}

/** The service has refused the request for one of the reasons that people can read. */
export const isNamedRefusal = (error: unknown): error is ApiError =>
  error instanceof ApiError && refusalCodes.includes(error.message);

/**
 * The service itself has refused the request. After any other failure, the request may have been
 * carried out, even if a gateway has answered with an error page.
 */
export const isRefusal = (error: unknown): error is ApiError =>
  isNamedRefusal(error) || (error instanceof ApiError && error.status < 500);

/**
 * The service knows the session or the account, and refuses it. If a gateway says "Signature
 * expired", nobody has to be signed out.
 */
export const isTurnedAway = (error: unknown): error is ApiError =>
  error instanceof ApiError && [401, 403, 404].includes(error.status) && hasServiceCode(error);

/** The end of each error message of operations that are shut down. */
export const RETIRED = ': Firebase API deprecated';

export const isRetired = (error: unknown) =>
  error instanceof Error && error.message.endsWith(RETIRED);

/** After any other failure, the next attempt may succeed. */
export const isFinal = (error: unknown) =>
  isRefusal(error) || isRetired(error) || error instanceof SessionEnded;
