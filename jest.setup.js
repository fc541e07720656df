/* global jest */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// By itself it prints that Expo Go, for which unit tests pass, has no push messages.
jest.mock('expo-notifications', () => ({}));
// React Native's own asks Jest for the time, which fails in a frame that comes after the last test.
globalThis.requestAnimationFrame = (callback) => setTimeout(callback, 16, 0);

// Frees the earlier test files' modules. Left to itself, V8 lets each worker grow to a gigabyte.
require('node:v8').setFlagsFromString('--expose-gc');
require('node:vm').runInNewContext('gc')();
