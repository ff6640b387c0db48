import { percentEncode } from './percentEncode';

/**
 * Fills `/chatbots/:id` with ids. Some ids come from links that other people wrote, so each is
 * encoded as one segment and cannot lead to another path.
 */
export function requestPath(path: string, params: Record<string, string> = {}): string {
  return path.replace(/:(\w+)/g, (_, name: string) => {
    const id = params[name];
    if (!id || id === '.' || id === '..') throw new Error(`${name} is required`);
    return percentEncode(id);
  });
}

export type QueryValue = string | number | boolean | readonly string[] | undefined;

/** Numbers and flags as text, lists joined by commas, absent values left out. */
export function queryText(query: Record<string, QueryValue> = {}): string {
  const parameters = new URLSearchParams();
  for (const [name, value] of Object.entries(query)) {
    if (value !== undefined) parameters.append(name, String(value));
  }
  const text = parameters.toString();
  return text && `?${text}`;
}
