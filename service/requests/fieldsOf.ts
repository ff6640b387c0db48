import type { LanguageCode } from '../../src/api/client/contract';
import { badRequest } from './Refusal';

type Check = (value: unknown) => boolean;
type Checks = Record<string, Check>;

export const isText = (value: unknown): value is string => typeof value === 'string';
export const isNumber = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value);
export const isFlag = (value: unknown): value is boolean => typeof value === 'boolean';
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
export const isTextUpTo =
  (length: number): Check =>
  (value) =>
    isText(value) && value.length <= length;
export const isListOf = (check: Check) => (value: unknown) =>
  Array.isArray(value) && value.every(check);
export const isOneOf =
  (...allowed: readonly unknown[]): Check =>
  (value) =>
    allowed.includes(value);
export const isNullOr =
  (check: Check): Check =>
  (value) =>
    value === null || check(value);

const languages: readonly LanguageCode[] = [
  ...(['ko', 'ja', 'en', 'zh_Hant_TW', 'zh_CN', 'th', 'es'] as const),
  ...(['id', 'pt', 'vi', 'fr', 'de', 'it', 'tr'] as const),
];
export const isLanguage = isOneOf(...languages);
/** Checks that the named fields of an object are valid where they are given. */
export const isRecordOf =
  (checks: Checks): Check =>
  (value) =>
    isRecord(value) &&
    Object.entries(checks).every(
      ([name, check]) => value[name] === undefined || check(value[name]),
    );

/**
 * Returns the allowed fields of a body after checking each one. Unknown fields are dropped, and a
 * wrong one refuses the whole request. The caller of this function names the type of the result.
 */
export function fieldsOf<Fields extends object>(
  body: unknown,
  checks: { [Name in keyof Required<Fields>]: Check },
  required: readonly (keyof Fields)[] = [],
): Fields {
  if (!isRecord(body)) throw badRequest();
  const given = Object.entries(checks as Checks).filter(([name]) => body[name] !== undefined);
  const wrong = given.find(([name, check]) => !check(body[name]));
  const missing = required.find((name) => body[name as string] === undefined);
  if (wrong || missing) throw badRequest();
  return Object.fromEntries(given.map(([name]) => [name, body[name]])) as Fields;
}
