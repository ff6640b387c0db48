import { refusalCodes } from '../../src/api/client/contract';
import { serviceSettings } from '../settings';
import { Refusal } from './Refusal';

/**
 * Nobody here knows the real service in all details. Where an answer may have one form or another, the
 * hard manner takes the one that a client is less prepared for, so that scenarios can show whether the
 * client relies on what nobody has promised.
 */
export const isHard = () => serviceSettings.manner === 'hard';

const withTextTimes = /^\w+ \/(me|users|chatbot-thread-memories|user-point-transactions)\b/;

export function textTimes(name: string, value: unknown): unknown {
  return name === 'createdAt' && typeof value === 'number' ? new Date(value).toISOString() : value;
}

/** An answer as text; a refusal is thrown on in its other form. */
export async function hardAnswer(route: string, answer: () => Promise<unknown>): Promise<string> {
  try {
    const record = await answer();
    if (record == null) return '';
    return JSON.stringify(record, withTextTimes.test(route) ? textTimes : undefined);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    if (refusalCodes.includes(error.message)) throw new Refusal(500, error.message);
    if (error.status !== 404) throw error;
    if (route.startsWith('GET ')) return '';
    throw new Refusal(404, '');
  }
}
