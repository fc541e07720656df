import { storage } from '@/core/device/storage';

const PREFIX = 'offline.v1.';

/** The JSON value last written under a name; null when there is none or it cannot be read. */
export async function readCache(name: string): Promise<unknown> {
  try {
    const text = await storage.get(PREFIX + name);
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

/** Stores a value in the background. A failure only costs the next launch its head start. */
export function writeCache(name: string, value: unknown): void {
  storage.set(PREFIX + name, JSON.stringify(value)).catch(() => {});
}
