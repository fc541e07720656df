import type { LucideIcon } from 'lucide-react-native';
import { memo } from 'react';

import { withIconDefaults, type IconComponent, type IconProps } from './icon';

/** Gives a Lucide glyph the properties and defaults of our own icons. */
export function lineIcon(Glyph: LucideIcon): IconComponent {
  return memo(function LineIcon(props: IconProps) {
    return <Glyph {...withIconDefaults(props)} />;
  });
}
