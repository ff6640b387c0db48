import { ApiError, EmptyAnswer } from './ApiError';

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
  const code = refusalCode(text);
  if (status === 404 && !code) return new EmptyAnswer('A 404 without a code of the service');
  return new ApiError(code ?? `HTTP ${status}`, status);
}
