import { Platform } from 'react-native';

/** A browser has no native driver, and a loop that asks for it there runs only once. */
export const useNativeDriver = Platform.OS !== 'web';
