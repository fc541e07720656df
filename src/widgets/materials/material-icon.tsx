import type { StyleProp, ViewStyle } from 'react-native';

import { effectiveIconId, type IconSubject } from '@/design-system/material-icons/icon-choice';
import { IconTile } from '@/design-system/material-icons/icon-tile';
import { materialColor } from '@/domain/materials/material-color';

interface MaterialIconProps {
  material: IconSubject & { matId: string };
  /** The position in the caller's list; it tints a material that has no colour of its own. */
  index?: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A material's tile: its own icon or emoji, else the icon that its name suggests. */
export function MaterialIcon({ material, index = 0, size = 40, style }: MaterialIconProps) {
  return (
    <IconTile
      icon={effectiveIconId(material)}
      color={materialColor(material.matId, index)}
      size={size}
      style={style}
    />
  );
}
