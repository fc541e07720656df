import type { DeviceTree } from '@/domain/devices/device-tree';
import { childItemAsMaterial, deviceIdOf } from '@/domain/school/items';
import { NodeArt } from '@/widgets/devices/node-art';
import { MaterialIcon } from '@/widgets/materials/material-icon';
import { RATE_ART } from '@/widgets/materials/rate-row';

interface ItemArtProps {
  item: Parameters<typeof childItemAsMaterial>[0];
  /** The position in the list, which varies the tint. */
  index: number;
  /** Given where a line may name a device. */
  tree?: DeviceTree;
}

/** The picture of a line: the device's own where the tree knows it, else the item's icon. */
export function ItemArt({ item, index, tree }: ItemArtProps) {
  const node = tree?.get(deviceIdOf(item.itemId));
  if (node) return <NodeArt node={node} index={index} height={RATE_ART} />;
  return <MaterialIcon material={childItemAsMaterial(item)} index={index} size={RATE_ART} />;
}
