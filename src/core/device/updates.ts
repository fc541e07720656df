import Constants from 'expo-constants';
import * as Updates from 'expo-updates';

/** The version of this build, or a dash when it has none. */
export const appVersion = () => Constants.expoConfig?.version || '—';

/** The version that a problem report names: the build's, else its runtime's, if either is known. */
export const reportedVersion = () =>
  Constants.expoConfig?.version || Updates.runtimeVersion || undefined;

/** Looks for an over-the-air update and fetches it; true when a new one now waits. Never rejects. */
export async function downloadUpdate(): Promise<boolean> {
  if (!Updates.isEnabled) return false;
  try {
    const { isAvailable } = await Updates.checkForUpdateAsync();
    return isAvailable && (await Updates.fetchUpdateAsync()).isNew;
  } catch {
    return false;
  }
}

/** Restarts the app with the update that waits. Never rejects. */
export async function applyUpdate(): Promise<void> {
  await Updates.reloadAsync().catch(() => {});
}
