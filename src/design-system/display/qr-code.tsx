import { create } from 'qrcode';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { RADIUS, TOKENS } from '@/design-system/theme/tokens';

interface QrCodeProps {
  value: string;
  /** The accessible name. */
  label: string;
  size?: number;
  color?: string;
}

/** A QR code on a white pad. An empty text leaves the pad blank. */
export function QrCode({ value, label, size = 200, color = '#0F0F0E' }: QrCodeProps) {
  return (
    <View accessible accessibilityRole="image" aria-label={label} style={styles.pad}>
      <View style={{ width: size, height: size }}>
        {value ? <Modules value={value} size={size} color={color} /> : null}
      </View>
    </View>
  );
}

type ModulesProps = Required<Pick<QrCodeProps, 'value' | 'size' | 'color'>>;

/** The dark squares, as one path so that no seam shows between them. */
const Modules = memo(function Modules({ value, size, color }: ModulesProps) {
  const { data, size: side } = create(value, { errorCorrectionLevel: 'M' }).modules;
  const squares = Array.from(data, (dark, at) =>
    dark ? `M${at % side} ${Math.floor(at / side)}h1v1h-1z` : '',
  );

  return (
    <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
      <Path d={squares.join('')} fill={color} />
    </Svg>
  );
});

const styles = StyleSheet.create({
  pad: { alignSelf: 'center', padding: 16, borderRadius: RADIUS.lg, backgroundColor: TOKENS.card },
});
