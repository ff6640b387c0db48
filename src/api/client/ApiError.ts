/** An answer other than success. Without an answer a request fails with the platform's error. */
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

/** The service knows nothing of the record, as opposed to "we could not ask". */
export function isMissing(error: unknown): boolean {
  return error instanceof ApiError && error.status === 404;
}

/**
 * The service looked at the request and said no. After any other failure, a gateway's answer
 * included, the request may have been carried out all the same.
 */
export function isRefusal(error: unknown): error is ApiError {
  return error instanceof ApiError && error.status < 500;
}

/** How the failures of operations end whose backend is no more. */
export const RETIRED = ': Firebase API deprecated';

export const isRetired = (error: unknown) =>
  error instanceof Error && error.message.endsWith(RETIRED);
