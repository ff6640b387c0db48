import { badRequest } from './Refusal';

/** A whole number out of a query, where it arrives as text. */
export function numberIn(text: string | undefined, fallback: number): number {
  if (text === undefined) return fallback;
  if (!/^\d{1,9}$/.test(text)) throw badRequest();
  return Number(text);
}
