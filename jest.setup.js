require('./src/testing/unknownToPhones').takeAway();

require('react-native-reanimated').setUpTests();
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const mockCredentials = new Map();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key) => mockCredentials.get(key) ?? null,
  setItemAsync: async (key, text) => void mockCredentials.set(key, text),
  deleteItemAsync: async (key) => void mockCredentials.delete(key),
}));
jest.mock('expo-network', () => ({
  addNetworkStateListener: () => ({ remove() {} }),
  getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true }),
  NetworkStateType: { NONE: 'NONE' },
}));
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));
