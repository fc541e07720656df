import * as Location from 'expo-location';

import type { LatLng } from '@/core/geo';
import { withinLimit } from '@/core/time-limit';

/** A device that has no fix by then, such as deep indoors, may never get one. */
const FIX_WAIT_MS = 15_000;

/** Asks for permission to read the position while the app is in the foreground. */
export async function requestLocationAccess(): Promise<boolean> {
  const { granted } = await Location.requestForegroundPermissionsAsync();
  return granted;
}

/** Reads the device's position once. Rejects when the location service cannot respond. */
export async function readPosition(): Promise<LatLng> {
  const { coords } = await withinLimit(FIX_WAIT_MS, () =>
    Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced }),
  );
  return { lat: coords.latitude, lng: coords.longitude };
}
