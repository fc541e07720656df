import { deviceTree } from '@/domain/devices/device-tree';
import { deviceNodeRecord } from '@/domain/devices/records';
import type { ItemQuantity, RecordedLine } from '@/domain/school/calls';
import type { DraftItem } from '@/domain/school/handin-draft';
import { deviceIdOf, hasFixedPrice } from '@/domain/school/items';

import { collection } from '../../engine/collection';
import { refuse } from '../../engine/refusal';
import { childItems, type StoredLine } from './store';

function pricedDevice(itemId: string): DraftItem | undefined {
  const nodes = collection('deviceCategories')
    .all()
    .map((node) => deviceNodeRecord.read(node.id, node));
  const path = deviceTree(nodes.filter((node) => node.active)).path(deviceIdOf(itemId));
  const { priceMinMnt, priceMaxMnt } = path.at(-1) ?? {};
  if (priceMinMnt === undefined || priceMaxMnt === undefined) return undefined;
  const name = path.map((node) => node.name).join(' › ');
  return { itemId, name, unit: 'pcs', priceMinMnt, priceMaxMnt };
}

/** A quantity with the name, unit and prices of the item or device that it names. */
export function pricedQuantity({ itemId, qty }: ItemQuantity): DraftItem & ItemQuantity {
  const item = childItems.get(itemId);
  const { name, unit, priceMinMnt, priceMaxMnt } =
    (item?.active ? item : pricedDevice(itemId)) ??
    refuse('not-found', 'Энэ зүйлийг одоо хүлээн авахгүй байна.');
  if (!(qty > 0) || (unit !== 'kg' && !Number.isInteger(qty))) {
    refuse('invalid-argument', `${name}: тоо хэмжээ буруу байна.`);
  }
  return { itemId, name, unit, qty, priceMinMnt, priceMaxMnt };
}

/** A recorded line with its cash: worked out at a fixed price, else as typed within the range. */
export function paidLine(line: RecordedLine): StoredLine {
  const priced = pricedQuantity(line);
  const { priceMinMnt, priceMaxMnt, ...item } = priced;
  const least = Math.round(priceMinMnt * line.qty);
  if (hasFixedPrice(priced)) return { ...item, amountMnt: least };

  const { amountMnt = 0 } = line;
  if (!(amountMnt >= least && amountMnt <= Math.round(priceMaxMnt * line.qty))) {
    refuse('invalid-argument', `${item.name}: дүн үнийн хязгаарт багтахгүй байна.`);
  }
  return { ...item, amountMnt };
}

export function requireLines<Line>(lines: Line[]): Line[] {
  return lines.length > 0 ? lines : refuse('invalid-argument', 'Дор хаяж нэг зүйл оруулна уу.');
}
