import AsyncStorage from '@react-native-async-storage/async-storage';
import { getReactNativePersistence, type Persistence } from 'firebase/auth';

// The SDK's React Native build has this function, but its published types are the browser's.
declare module 'firebase/auth' {
  export function getReactNativePersistence(storage: typeof AsyncStorage): Persistence;
}

/** Where a sign-in is kept between launches. */
export const authPersistence: Persistence = getReactNativePersistence(AsyncStorage);
