import { pushService } from '@/core/device/push';
import type { PushData } from '@/core/device/push-service';

import * as server from './calls';
import { deviceId } from './device-id';

export const isPushSupported = () => pushService() !== null;

async function currentToken() {
  try {
    return await pushService()?.token();
  } catch (error) {
    console.warn('[push] token unavailable', error);
    return null;
  }
}

/** Tells the server to send the signed-in account's messages to this device. Never rejects. */
export async function registerPushToken(): Promise<void> {
  const token = await currentToken();
  if (!token) return;
  try {
    await server.registerPushToken({ token, deviceId: await deviceId(), platform: 'android' });
  } catch (error) {
    console.warn('[push] register failed', error);
  }
}

/** Tells the server to send nothing more to this device. Never rejects. */
export async function unregisterPushToken(): Promise<void> {
  const token = await currentToken();
  if (!token) return;
  try {
    await server.unregisterPushToken({ token });
  } catch (error) {
    console.warn('[push] unregister failed', error);
  }
}

/** Calls back for every tapped message, until the returned function is called. */
export function addPushTapListener(listener: (data: PushData) => void): () => void {
  try {
    return pushService()?.onTap(listener) ?? (() => {});
  } catch (error) {
    console.warn('[push] listener failed', error);
    return () => {};
  }
}

/** The data of the message whose tap launched the app; it is handed out once. */
export function getLaunchPushData(): PushData | undefined {
  try {
    return pushService()?.takeLaunchData();
  } catch {
    return undefined;
  }
}
