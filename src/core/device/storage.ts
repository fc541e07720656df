import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value storage. Every operation rejects when the storage fails. */
export const storage = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
  keys: () => AsyncStorage.getAllKeys(),

  /** Removes, in one step, every item whose key matches, and returns whether there was any. */
  async removeWhere(matches: (key: string) => boolean) {
    const keys = (await AsyncStorage.getAllKeys()).filter(matches);
    await AsyncStorage.multiRemove(keys);
    return keys.length > 0;
  },
};
