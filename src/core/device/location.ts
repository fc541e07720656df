import * as Location from 'expo-location';

import type { LatLng } from '@/core/geo';

/** Asks for permission to read the position while the app is in the foreground. */
export async function requestLocationAccess(): Promise<boolean> {
  const { granted } = await Location.requestForegroundPermissionsAsync();
  return granted;
}

/** Reads the device's position once. Rejects when the location service cannot respond. */
export async function readPosition(): Promise<LatLng> {
  const { coords } = await Location.getCurrentPositionAsync({
    accuracy: Location.Accuracy.Balanced,
  });
  return { lat: coords.latitude, lng: coords.longitude };
}
