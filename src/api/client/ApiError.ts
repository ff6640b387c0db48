/** The service answered, and refused. Without an answer a request fails with the platform's error. */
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
