import AsyncStorage from '@react-native-async-storage/async-storage';

const key = 'appLanguage';

/** Neither of the two fails: without storage the language still holds until the app is closed. */
export async function readStoredLanguage(): Promise<string | null> {
  try {
    return await AsyncStorage.getItem(key);
  } catch (error) {
    console.warn('The stored language cannot be read', error);
    return null;
  }
}

export async function storeLanguage(code: string): Promise<void> {
  try {
    await AsyncStorage.setItem(key, code);
  } catch (error) {
    console.warn('The language cannot be stored', error);
  }
}
