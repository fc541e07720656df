import { storage } from '@/core/device/storage';

const KEY = 'velm:deviceId';

let known: string | undefined;

async function createDeviceId() {
  const id = `android-${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`;
  await storage.set(KEY, id);
  return id;
}

/** This installation's id, made on first use; undefined when it cannot be read or kept. */
export async function deviceId(): Promise<string | undefined> {
  try {
    known ??= (await storage.get(KEY)) || (await createDeviceId());
    return known;
  } catch {
    return undefined;
  }
}
