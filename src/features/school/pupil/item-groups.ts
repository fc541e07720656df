import type { IconKey } from '@/design-system/material-icons/glyphs';
import { iconKeyForMaterial } from '@/design-system/material-icons/icon-choice';

const ELECTRONIC_KEYS: ReadonlySet<IconKey> = new Set<IconKey>([
  'Smartphone',
  'Tablet',
  'Laptop',
  'Monitor',
  'Keyboard',
  'Mouse',
  'Cpu',
  'HardDrive',
  'Printer',
  'Camera',
  'Tv',
  'Radio',
  'Speaker',
  'Gamepad2',
  'Headphones',
  'Watch',
]);

type Pictured = { name: string; icon?: string };

/** Sorts items by their icons. A device that one of the categories already offers is left out. */
export function groupItems<Item extends Pictured>(
  items: readonly Item[],
  categories: readonly Pictured[],
) {
  const covered = new Set(categories.map(iconKeyForMaterial));
  const recyclables: Item[] = [];
  const electronics: Item[] = [];

  for (const item of items) {
    const key = iconKeyForMaterial(item);
    if (!ELECTRONIC_KEYS.has(key)) recyclables.push(item);
    else if (!covered.has(key)) electronics.push(item);
  }
  return { recyclables, electronics };
}
