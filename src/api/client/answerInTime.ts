import { after } from '@/platform/after';

const PATIENCE = 30_000;

/**
 * Gives a request up after half a minute, where a person can do nothing else until it is answered.
 * Like any lost answer, that is no refusal: the service may have done what it was asked.
 */
export async function answerInTime<Answer>(
  send: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const controller = new AbortController();
  const callOff = after(PATIENCE, () => controller.abort());
  try {
    return await send(controller.signal);
  } finally {
    callOff();
  }
}
