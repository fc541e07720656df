import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';

/** The spoken name of a control that opens a node. */
export function nodeLabel(node: DeviceNode): string {
  const price = priceLabel(node);
  return price ? `${node.name} — ${price}` : node.name;
}
