import { serviceSettings } from '../settings';
import { isRecord } from './fieldsOf';

/**
 * Nobody here knows the real service in all details. Where an answer may have one form or another, the
 * hard manner takes the one that a client is less prepared for, so that scenarios can show whether the
 * client relies on what nobody has promised. It also sends what only a newer service would.
 */
export const isHard = () => serviceSettings.manner === 'hard';

const withTextTimes = ['users', 'chatbot-thread-memories', 'user-point-transactions'];

/** A field that no version of the app knows yet. */
const addedLater = { by: 'the next version' };

/**
 * Records of one family as text. Some of their times are text, too. A field that is empty, or that only
 * others of the `known` ones have, is `null`.
 */
export function hardText(
  told: unknown,
  family: string,
  known: ReadonlyMap<unknown, object> = new Map(),
): string {
  const names = new Set([...known.values()].flatMap((record) => Object.keys(record)));
  return JSON.stringify(told, (name, value: unknown) => {
    if (name === 'createdAt' && typeof value === 'number' && withTextTimes.includes(family)) {
      return new Date(value).toISOString();
    }
    if (!isRecord(value) || !known.has(value.id)) return value ?? null;
    const all = [...names, ...Object.keys(value)];
    const fields = all.map((each) => [each, value[each] === '' ? null : value[each]]);
    return { ...Object.fromEntries(fields), addedLater };
  });
}
