import * as SecureStore from 'expo-secure-store';

/** The phone's protected storage, for tokens that give access to an account. */
export const credentialStore = {
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, text: string) => SecureStore.setItemAsync(key, text),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};
