/**
 * An answer other than success; the message is the code that clients compare. Without one the answer has
 * no body.
 */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 402 | 403 | 404 | 409 | 413 | 500,
    message: string,
  ) {
    super(message);
  }
}

export const notFound = () => new Refusal(404, 'NOT_FOUND');
export const badRequest = (message = 'BAD_REQUEST') => new Refusal(400, message);
