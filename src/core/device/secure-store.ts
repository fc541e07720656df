import * as SecureStore from 'expo-secure-store';

const DEVICE_BOUND = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/**
 * Secrets that never leave this device, not even in a backup. Every operation rejects when the
 * store fails, which in a browser it always does.
 */
export const secureStore = {
  get: (key: string) => SecureStore.getItemAsync(key, DEVICE_BOUND),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value, DEVICE_BOUND),
  remove: (key: string) => SecureStore.deleteItemAsync(key, DEVICE_BOUND),
};
