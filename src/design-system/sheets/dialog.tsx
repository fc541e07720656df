import { StyleSheet, View } from 'react-native';

import { ScrollArea } from '@/design-system/display/layout';
import { RADIUS, TOKENS } from '@/design-system/theme/tokens';

import { ModalLayer, type ModalLayerProps } from './modal-layer';

interface DialogProps extends ModalLayerProps {
  maxWidth?: number;
  /** A share of the screen's height. */
  maxHeight?: `${number}%`;
  radius?: number;
  /** The least room left at each side of the card. */
  margin?: number;
}

/** The frame of every centred dialog. It scrolls when it must; `style` is its content's. */
export function Dialog({
  children,
  maxWidth = 360,
  maxHeight = '88%',
  radius = RADIUS.lg,
  margin = 32,
  style,
  ...layer
}: DialogProps) {
  return (
    <ModalLayer {...layer} style={[styles.layer, { paddingHorizontal: margin }]}>
      <View style={[styles.card, { maxWidth, maxHeight, borderRadius: radius }]}>
        <ScrollArea contentContainerStyle={[styles.content, style]}>{children}</ScrollArea>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  card: { width: '100%', overflow: 'hidden', backgroundColor: TOKENS.card },
  content: { padding: 20 },
});
