/**
 * An answer other than success. A request that gets no answer fails with the platform's own error.
 */
export class ApiError extends Error {
  override readonly name = 'ApiError';

  constructor(
    /** The service's code, such as "FORBIDDEN_WORDS", or "HTTP 502" when a gateway answered. */
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

/** The service says that the record does not exist, which is not the same as a failed request. */
export function isMissing(error: unknown): boolean {
  return error instanceof ApiError && error.status === 404;
}

/** For `catch`: a record that does not exist is an answer, and no failure. */
export function nullIfMissing(error: unknown): null {
  if (isMissing(error)) return null;
  throw error;
}

/**
 * The service itself refused the request. After any other failure, also an error page of a gateway,
 * the request may have been carried out.
 */
export function isRefusal(error: unknown): error is ApiError {
  return error instanceof ApiError && error.status < 500;
}

/**
 * The service knows the session or the account and does not let it in. Its codes are words like
 * "UNAUTHORIZED"; a gateway says "Signature expired", which is no reason to sign anybody out.
 */
export const isTurnedAway = (error: unknown) =>
  error instanceof ApiError &&
  [401, 403, 404].includes(error.status) &&
  /^[A-Z][A-Z_]+$/.test(error.message);

/** Error messages of operations whose backend was shut down end like this. */
export const RETIRED = ': Firebase API deprecated';

export const isRetired = (error: unknown) =>
  error instanceof Error && error.message.endsWith(RETIRED);
