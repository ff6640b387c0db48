/** Node has them, and Hermes, which runs the app on phones, lacks them or did so lately. */
const unknownToPhones = [
  [Array, 'fromAsync'],
  [Array.prototype, 'toSorted'],
  [Object, 'groupBy'],
  [Map, 'groupBy'],
  [Promise, 'try', 'withResolvers'],
  [Set.prototype, 'difference', 'intersection', 'isSubsetOf', 'union'],
  [globalThis.Iterator.prototype, 'filter', 'find', 'flatMap', 'map', 'some', 'toArray'],
  [Intl, 'DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
];
for (const [owner, ...names] of unknownToPhones) names.forEach((name) => delete owner[name]);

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
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));
