import { groupDigits } from '@/core/format/numbers';

import type { DeviceNode } from './records';

/** "12,000₮" or "2,000–50,000₮"; null unless both ends are known. */
export function priceLabel({
  priceMinMnt: min,
  priceMaxMnt: max,
}: Pick<DeviceNode, 'priceMinMnt' | 'priceMaxMnt'>): string | null {
  if (min === undefined || max === undefined) return null;
  return min === max ? `${groupDigits(min)}₮` : `${groupDigits(min)}–${groupDigits(max)}₮`;
}
