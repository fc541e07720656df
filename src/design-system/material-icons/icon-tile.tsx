import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { ICON_COMPONENTS } from './glyphs';
import { isEmoji, looksLikeIconKey } from './icon-choice';

interface IconTileProps {
  /** A catalogue key or an emoji; any other value leaves the tile empty. */
  icon?: string;
  /** Six hexadecimal digits after "#". */
  color: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A tinted square showing a stored icon value. */
export function IconTile({ icon = '', color, size = 32, style }: IconTileProps) {
  const box = {
    width: size,
    height: size,
    borderRadius: size / 3.5,
    backgroundColor: `${color}1F`,
  };

  return (
    <View aria-hidden style={[styles.tile, box, style]}>
      <TileArt icon={icon} color={color} size={size} />
    </View>
  );
}

function TileArt({ icon, color, size }: { icon: string; color: string; size: number }) {
  if (looksLikeIconKey(icon)) {
    const Glyph = ICON_COMPONENTS[icon];
    return <Glyph size={Math.round(size * 0.5)} color={color} strokeWidth={1.8} />;
  }
  if (!isEmoji(icon)) return null;
  return (
    <Text allowFontScaling={false} style={{ fontSize: size * 0.52, lineHeight: size * 0.7 }}>
      {icon}
    </Text>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
});
