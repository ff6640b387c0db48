import AsyncStorage from '@react-native-async-storage/async-storage';

import { credentials } from './credentials';

const credentialKeys = ['cnTesselUid', 'cnTesselToken', 'cnTesselIdp'];

/** Prefix for keys that a sign-out leaves: they tell how the publisher's SDK and its stand-in stand. */
export const FOREIGN_KEY_PREFIX = 'foreign/';

const isCredential = (key: string) => credentialKeys.includes(key);
const storeOf = (key: string) => (isCredential(key) ? credentials : AsyncStorage);

/** The two storages differ in speed. Running one operation after the other keeps them in order. */
let last: Promise<unknown> = Promise.resolve();

function inTurn<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = last.then(operation);
  last = result.catch(() => undefined);
  return result;
}

async function removeAll(keys: readonly string[]): Promise<void> {
  await Promise.all(keys.filter(isCredential).map((key) => credentials.removeItem(key)));
  const others = keys.filter((key) => !isCredential(key));
  // It refuses an empty list.
  if (others.length > 0) await AsyncStorage.multiRemove(others);
}

async function ownKeys(): Promise<string[]> {
  const keys = await AsyncStorage.getAllKeys();
  return keys.filter((key) => !key.startsWith(FOREIGN_KEY_PREFIX) && !isCredential(key));
}

/** Texts by key, kept across restarts. Operations run in the order in which they were called. */
export const deviceStorage = {
  getItem: (key: string) => inTurn(() => storeOf(key).getItem(key)),

  setItem: (key: string, text: string) => inTurn(() => storeOf(key).setItem(key, text)),

  removeItem: (key: string) => inTurn(() => storeOf(key).removeItem(key)),

  multiGet: (keys: readonly string[]) =>
    inTurn(() =>
      Promise.all(
        keys.map(async (key): Promise<[string, string | null]> => [
          key,
          await storeOf(key).getItem(key),
        ]),
      ),
    ),

  /** Stores all pairs or none, except credentials, since the app may be killed at any moment. */
  multiSet: (pairs: readonly (readonly [string, string])[]) =>
    inTurn(async () => {
      const secrets = pairs.filter(([key]) => isCredential(key));
      await Promise.all(secrets.map(([key, text]) => credentials.setItem(key, text)));
      const others = pairs.filter(([key]) => !isCredential(key));
      if (others.length > 0) await AsyncStorage.multiSet(others.map(([key, text]) => [key, text]));
    }),

  multiRemove: (keys: readonly string[]) => inTurn(() => removeAll(keys)),

  /** Without those of credentials. */
  keys: () => inTurn(ownKeys),

  /** Removes every key of the app, credentials included. */
  clear: () => inTurn(async () => removeAll([...credentialKeys, ...(await ownKeys())])),
};
