import { StyleSheet, Text } from 'react-native';

import { ScrollArea } from '@/design-system/display/layout';
import { TYPE } from '@/design-system/theme/tokens';

import { BottomSheet } from './bottom-sheet';
import type { ModalLayerProps } from './modal-layer';

interface ModalSheetProps extends Pick<ModalLayerProps, 'children' | 'onClose' | 'locked'> {
  title: string;
  /** The height within which the content scrolls; by default, as much as the sheet allows. */
  maxContentHeight?: number;
}

/** A titled bottom sheet with scrolling content, open for as long as it is mounted. */
export function ModalSheet({ title, maxContentHeight, children, ...sheet }: ModalSheetProps) {
  return (
    <BottomSheet {...sheet} label={title}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <ScrollArea style={{ maxHeight: maxContentHeight }} contentContainerStyle={styles.content}>
        {children}
      </ScrollArea>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: {
    ...TYPE.heading,
    marginTop: 18,
    marginBottom: 14,
    paddingHorizontal: 20,
    letterSpacing: -0.2,
  },
  content: { paddingHorizontal: 20, paddingBottom: 28 },
});
