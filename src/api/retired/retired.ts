import { RETIRED } from '../client/ApiError';

/**
 * Operations whose backend was shut down. They keep their names, and each always answers in the
 * same way.
 */
type Operation = (...args: unknown[]) => unknown;
type Outcome = (name: string) => Operation;
type Operations<Table extends Record<string, Outcome>> = {
  readonly [Name in keyof Table]: ReturnType<Table[Name]>;
};

export const fails =
  (name: string) =>
  async (..._args: unknown[]): Promise<never> => {
    throw new Error(name + RETIRED);
  };

/** For operations that did not return a promise, such as listeners. */
export const throwsAtCall =
  (name: string) =>
  (..._args: unknown[]): never => {
    throw new Error(name + RETIRED);
  };

export const resolves =
  <Answer>(answer: Answer) =>
  (_name: string) =>
  async (..._args: unknown[]): Promise<Answer> =>
    answer;

/** For operations that did not return a promise. */
export const returns =
  <Answer>(answer: Answer) =>
  (_name: string) =>
  (..._args: unknown[]): Answer =>
    answer;

const answers = new Map<string, unknown>();

/** Makes an operation answer again, with this value or with what this function returns. */
export const answerWith = (name: string, answer: unknown) => void answers.set(name, answer);

const revivable =
  (name: string, operation: Operation): Operation =>
  (...args) => {
    const answer = answers.has(name) ? answers.get(name) : operation;
    return typeof answer === 'function' ? answer(...args) : answer;
  };

/**
 * Defines a group of retired operations: `retired({ getUserDoc: fails, hasAppearanceMode:
 * resolves(false) })`. Call them through their group, as in `legacyUserApi.uploadImage`, because
 * some have the same names as working operations.
 */
export function retired<const Table extends Record<string, Outcome>>(table: Table) {
  return Object.fromEntries(
    Object.entries(table).map(([name, outcome]) => [name, revivable(name, outcome(name))]),
  ) as Operations<Table>;
}
