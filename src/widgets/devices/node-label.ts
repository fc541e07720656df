import type { Translate } from '@/core/language/translate';
import { priceLabel } from '@/domain/devices/price-label';
import type { DeviceNode } from '@/domain/devices/records';

/** The accessible name of a control that opens a node. */
export function nodeLabel(node: DeviceNode, t: Translate): string {
  const price = priceLabel(node);
  const name = node.name || t('Нэргүй');
  return price ? `${name} — ${price}` : name;
}
