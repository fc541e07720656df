import { Picture } from '@/design-system';
import { RADIUS, TOKENS } from '@/design-system/theme';
import type { DeviceNode } from '@/domain/devices/records';
import { MaterialIcon } from '@/widgets/materials/material-icon';

export const NODE_FADE_MS = 140;

interface NodeArtProps {
  node: DeviceNode;
  /** The position in the caller's list, which tints the icon. */
  index: number;
  height: number;
  width?: number;
}

/** A device's picture, or without one its icon. */
export function NodeArt({ node, index, height, width = height }: NodeArtProps) {
  const material = { matId: node.nodeId, name: node.name, icon: node.icon };

  return (
    <Picture
      uri={node.imageUrl}
      fadeMs={NODE_FADE_MS}
      fallback={<MaterialIcon material={material} index={index} size={Math.min(56, height - 16)} />}
      style={{ width, height, borderRadius: RADIUS.md, backgroundColor: TOKENS.bg }}
    />
  );
}
