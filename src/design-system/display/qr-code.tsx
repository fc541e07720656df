import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { RADIUS, TOKENS } from '@/design-system/theme/tokens';

interface QrCodeProps {
  value: string;
  /** The spoken name. */
  label: string;
  size?: number;
  color?: string;
  /** Placed on the white pad, which scanners need around the code. */
  style?: StyleProp<ViewStyle>;
}

/** A QR code on a white pad. An empty text leaves the pad blank. */
export function QrCode({ value, label, size = 200, color = '#0F0F0E', style }: QrCodeProps) {
  return (
    <View accessible accessibilityRole="image" aria-label={label} style={[styles.pad, style]}>
      <View style={{ width: size, height: size }}>
        {value ? (
          <QRCode value={value} size={size} color={color} backgroundColor={TOKENS.card} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { alignSelf: 'center', padding: 16, borderRadius: RADIUS.lg, backgroundColor: TOKENS.card },
});
