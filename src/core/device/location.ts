import * as Location from 'expo-location';

import type { LatLng } from '@/core/geo';

let question: ReturnType<typeof Location.requestForegroundPermissionsAsync> | undefined;

/**
 * Asks for permission to read the position while the app is in the foreground. One question serves all
 * who ask at once: Android would put it again after a refusal, and never more after the second.
 */
export async function requestLocationAccess(): Promise<boolean> {
  question ??= Location.requestForegroundPermissionsAsync().finally(() => (question = undefined));
  const { granted } = await question;
  // A browser asks by reading the position. In the callback of that, Chromium answers no new reading.
  await new Promise((resolve) => setTimeout(resolve));
  return granted;
}

/** A browser would repeat its first position for ever. */
const NOW = { accuracy: Location.Accuracy.Balanced, maximumAge: 0 };

/** Reads the device's position once. Rejects when the location service cannot respond. */
export async function readPosition(): Promise<LatLng> {
  const { coords } = await Location.getCurrentPositionAsync(NOW);
  return { lat: coords.latitude, lng: coords.longitude };
}
