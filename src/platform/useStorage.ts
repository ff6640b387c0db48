import { deviceStorage } from './deviceStorage';
import { reportError } from './reportError';

type Entry = { key: string; value: unknown };

/** The app must work without storage, so a failure is logged and counts as "nothing stored". */
async function logged<Result>(operation: () => Promise<Result>, fallback: Result): Promise<Result> {
  try {
    return await operation();
  } catch (error) {
    reportError('The storage failed', error);
    return fallback;
  }
}

function parsed<Value>(text: string): Value | null {
  try {
    return JSON.parse(text) as Value;
  } catch (error) {
    reportError('What was stored cannot be read', error);
    return null;
  }
}

/** For changes: whether the device has made it. */
const done = (operation: () => Promise<void>) =>
  logged(async () => {
    await operation();
    return true;
  }, false);

/** JSON values in the storage of the device. */
export const jsonStorage = {
  setData: ({ key, value }: Entry) => done(() => deviceStorage.setItem(key, JSON.stringify(value))),

  getData: <Value = unknown>(key: string) =>
    logged<Value | null | undefined>(async () => {
      const text = await deviceStorage.getItem(key);
      return text ? (JSON.parse(text) as Value) : null;
    }, undefined),

  removeData: (key: string) => done(() => deviceStorage.removeItem(key)),

  clear: () => done(() => deviceStorage.clear()),

  multiRemove: (keys: readonly string[]) => done(() => deviceStorage.multiRemove(keys)),

  multiSet: (entries: readonly Entry[]) =>
    done(() =>
      deviceStorage.multiSet(entries.map(({ key, value }) => [key, JSON.stringify(value)])),
    ),

  /** Of all that is stored; an empty list after a failure. */
  keys: () => logged<readonly string[]>(() => deviceStorage.keys(), []),

  /**
   * Several values in one go, in the order of the keys; an empty list after a failure. What is no
   * JSON counts as nothing.
   */
  getAll: <Value = unknown>(keys: readonly string[]) =>
    logged<(Value | null)[]>(async () => {
      const stored = await deviceStorage.multiGet(keys);
      return stored.map(([, text]) => (text ? parsed<Value>(text) : null));
    }, []),

  /** The stored texts as they are, in the order of the keys; an empty list after a failure. */
  multiGet: (keys: readonly string[]) =>
    logged<[string, string | null][]>(() => deviceStorage.multiGet(keys), []),
};

export const useStorage = () => jsonStorage;
