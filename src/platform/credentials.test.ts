import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { deviceStorage } from './deviceStorage';

function breakProtectedStore() {
  jest.spyOn(console, 'error').mockImplementation();
  for (const operation of ['getItemAsync', 'setItemAsync', 'deleteItemAsync'] as const) {
    jest.spyOn(SecureStore, operation).mockRejectedValue(new Error('KeyStoreException'));
  }
}

test('without the protected store, a session lasts until the app ends, and can be deleted completely', async () => {
  breakProtectedStore();
  expect(await deviceStorage.getItem('cnTesselToken')).toBeNull();
  await deviceStorage.multiSet([
    ['cnTesselToken', '"secret"'],
    ['threadTypingMessage-1', '"a draft"'],
  ]);
  const keys = ['cnTesselToken', 'threadTypingMessage-1'];
  const texts = async () => (await deviceStorage.multiGet(keys)).map(([, text]) => text);
  expect(await texts()).toEqual(['"secret"', '"a draft"']);
  await deviceStorage.clear();
  expect(await texts()).toEqual([null, null]);
});

test('a sign-in stores credentials and nothing else', async () => {
  // AsyncStorage refuses an empty list on phones, but its stand-in for tests does not.
  const multiSet = jest.spyOn(AsyncStorage, 'multiSet');
  await deviceStorage.multiSet([['cnTesselToken', '"secret"']]);
  expect(await deviceStorage.getItem('cnTesselToken')).toBe('"secret"');
  expect(multiSet).not.toHaveBeenCalledWith([]);
  expect(await AsyncStorage.getItem('cnTesselToken')).toBeNull();
});
