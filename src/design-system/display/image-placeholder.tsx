import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { font, RADIUS, TOKENS } from '@/design-system/theme/tokens';

import { Picture } from './picture';

interface ImagePlaceholderProps {
  label: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey box with a caption, where a picture is missing. */
export function ImagePlaceholder({ label, height = 80, style }: ImagePlaceholderProps) {
  return (
    <Picture
      fallback={<Text style={styles.label}>{label}</Text>}
      style={[styles.box, { height }, style]}
    />
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: RADIUS.sm, backgroundColor: '#E8E5DD' },
  label: font(10.5, '400', TOKENS.inkSubtle, { fontFamily: 'monospace', letterSpacing: -0.1 }),
});
