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

/**
 * Forgets the other values of the same kind ("centers.…") once there are `most` of them. Android's
 * storage is small, and when it is full, nobody can sign in.
 */
export async function pruneCache(name: string, most: number): Promise<void> {
  const [kind] = name.split('.');
  const isOther = (key: string) => key.startsWith(`${PREFIX}${kind}.`) && key !== PREFIX + name;
  try {
    if ((await storage.keys()).filter(isOther).length >= most) await storage.removeWhere(isOther);
  } catch {
    // The next call tries again.
  }
}
