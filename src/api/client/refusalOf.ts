import { ApiError, EmptyAnswer, isOfService } from './ApiError';

/** A gateway may answer with an HTML page instead of the service's JSON. */
function refusalCode(text: string): string | undefined {
  try {
    const { message } = JSON.parse(text) as { message?: unknown };
    return typeof message === 'string' && message ? message : undefined;
  } catch {
    return undefined;
  }
}

/** What an answer other than success says. */
export function refusalOf(text: string, status: number): Error {
  const refusal = new ApiError(refusalCode(text) ?? `HTTP ${status}`, status);
  if (status !== 404 || isOfService(refusal)) return refusal;
  return new EmptyAnswer('A 404 without a code of the service');
}
