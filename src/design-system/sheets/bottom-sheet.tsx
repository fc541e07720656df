import { StyleSheet, View, type DimensionValue } from 'react-native';

import { MAX_W, RADIUS, TOKENS } from '@/design-system/theme/tokens';

import { useBottomInset } from './keyboard-inset';
import { ModalLayer, type ModalLayerProps } from './modal-layer';

interface BottomSheetProps extends ModalLayerProps {
  maxHeight?: DimensionValue;
  /** The radius of the top corners. */
  radius?: number;
  /** Renders a grip bar at the top. */
  grip?: boolean;
}

/** The frame of every bottom sheet. It has no padding and does not scroll: `style` is its card's. */
export function BottomSheet({
  children,
  maxHeight = '88%',
  radius = RADIUS.xl,
  grip,
  style,
  animation = 'slide',
  dim = 0.35,
  ...layer
}: BottomSheetProps) {
  const bottom = useBottomInset();
  const shape = { maxHeight, borderTopLeftRadius: radius, borderTopRightRadius: radius };

  return (
    <ModalLayer {...layer} animation={animation} dim={dim} style={styles.layer}>
      <View style={[styles.card, shape, style]}>
        {grip ? <View style={styles.grip} /> : null}
        {children}
        <View style={{ height: bottom }} />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'flex-end' },
  card: { width: '100%', maxWidth: MAX_W.sheet, overflow: 'hidden', backgroundColor: TOKENS.card },
  grip: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 10,
    marginBottom: 4,
    borderRadius: RADIUS.pill,
    backgroundColor: TOKENS.hairlineStrong,
  },
});
