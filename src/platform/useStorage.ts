import { deviceStorage } from './deviceStorage';

type Entry = { key: string; value: unknown };

/** The app must work without storage, so a failure is logged and counts as "nothing stored". */
async function logged<Result>(operation: () => Promise<Result>, fallback: Result): Promise<Result> {
  try {
    return await operation();
  } catch (error) {
    console.error('[Storage]', error);
    return fallback;
  }
}

/** JSON values in the storage of the device. */
export const jsonStorage = {
  setData: ({ key, value }: Entry) =>
    logged(() => deviceStorage.setItem(key, JSON.stringify(value)), undefined),

  getData: <Value = unknown>(key: string) =>
    logged<Value | null | undefined>(async () => {
      const text = await deviceStorage.getItem(key);
      return text ? (JSON.parse(text) as Value) : null;
    }, undefined),

  removeData: (key: string) => logged(() => deviceStorage.removeItem(key), undefined),

  clear: () => logged(() => deviceStorage.clear(), undefined),

  multiRemove: (keys: readonly string[]) =>
    logged(() => deviceStorage.multiRemove(keys), undefined),

  multiSet: (entries: readonly Entry[]) =>
    logged(
      () => deviceStorage.multiSet(entries.map(({ key, value }) => [key, JSON.stringify(value)])),
      undefined,
    ),

  /** The stored texts as they are, in the order of the keys; an empty list after a failure. */
  multiGet: (keys: readonly string[]) =>
    logged<[string, string | null][]>(() => deviceStorage.multiGet(keys), []),
};

export const useStorage = () => jsonStorage;
