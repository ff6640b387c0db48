import { after } from '@/platform/after';

const HALF_A_MINUTE = 30_000;

/**
 * Gives a request up that nobody answers. Like any lost answer, that is no refusal: the service may
 * have done what it was asked.
 */
export async function answerInTime<Answer>(
  send: (signal: AbortSignal) => Promise<Answer>,
  patience = HALF_A_MINUTE,
): Promise<Answer> {
  const controller = new AbortController();
  const callOff = after(patience, () => controller.abort());
  try {
    return await send(controller.signal);
  } finally {
    callOff();
  }
}
