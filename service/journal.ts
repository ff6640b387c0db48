import { now } from './clock';

/** One request as it came in, for scenarios that ask what the client did. */
export type Entry = {
  at: number;
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string>;
  body: unknown;
  status?: number;
};

/** The service may run for weeks. */
const KEPT = 3000;

let entries: Entry[] = [];

export function enter(entry: Omit<Entry, 'at'>): Entry {
  const entered = { at: now(), ...entry };
  entries = [...entries.slice(1 - KEPT), entered];
  return entered;
}

export function journal({ method, path }: { method?: string; path?: string }): Entry[] {
  return entries.filter(
    (entry) => (!method || entry.method === method) && (!path || entry.path.startsWith(path)),
  );
}

export function clearJournal() {
  entries = [];
}
