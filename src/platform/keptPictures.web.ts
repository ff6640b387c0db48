import { randomUUID } from 'expo-crypto';

import { readPicture } from './readPicture';

const STORE = 'pictures';

/** Local storage is too small for pictures, and the address of a picked one dies with the page. */
const open = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const opening = indexedDB.open('kept-pictures', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => reject(opening.error);
  });

/** Resolves with what was asked for once it is certain to last. */
async function run<Result>(
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const database = await open();
  try {
    return await new Promise((resolve, reject) => {
      const transaction = database.transaction(STORE, mode);
      const request = ask(transaction.objectStore(STORE));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onerror = transaction.onabort = () => reject(transaction.error);
    });
  } finally {
    database.close();
  }
}

export const keptPictures = {
  async keep(path: string): Promise<string> {
    const name = randomUUID();
    const picture = await readPicture(path);
    await run('readwrite', (store) => store.put(picture, name));
    return name;
  },

  async addressOf(name: string): Promise<string | null> {
    const picture = await run<Blob | undefined>('readonly', (store) => store.get(name));
    return picture ? URL.createObjectURL(picture) : null;
  },

  async drop(name: string): Promise<void> {
    await run('readwrite', (store) => store.delete(name));
  },

  async clear(): Promise<void> {
    await run('readwrite', (store) => store.clear());
  },
};
