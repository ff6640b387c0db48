/**
 * One row of a contract: `'GET /users/:id': { query: …; body: …; answer: … }`.
 * Client and service are both typed by these rows, so a wrong field compiles on neither side.
 */
export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

export type { LanguageCode } from '../../i18n/languages';

export type Gender = 'MALE' | 'FEMALE' | 'OTHER';

/** An answer that no caller reads. The service still sends JSON. */
export type Done = { success: boolean };

export type Page<Item> = { items: Item[]; total: number };

export type PathParams<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | PathParams<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;
