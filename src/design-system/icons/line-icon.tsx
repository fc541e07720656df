import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';

import { resolvePen, type IconName, type IconProps } from './icon';

/** Gives a Lucide glyph the properties and defaults of our own icons. */
export function lineIcon(Glyph: LucideIcon): IconName {
  // Lucide hands `style` to every shape as well, which would apply a rotation or an opacity twice.
  return function LineIcon({ style, ...props }: IconProps) {
    return (
      <View aria-hidden style={[styles.frame, style]}>
        <Glyph {...resolvePen(props)} />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  frame: { pointerEvents: 'none' },
});
