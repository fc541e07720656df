import { StyleSheet } from 'react-native';

import { HStack, LogoEmblem } from '@/design-system';

import { Wordmark } from './wordmark';

/** The emblem and the brand's name as one heading, filling the free width of a top bar. */
export function BrandBlock({ emblemSize, wordSize }: { emblemSize: number; wordSize?: number }) {
  return (
    <HStack accessible accessibilityRole="header" aria-label="Velmora" gap={6} style={styles.block}>
      <LogoEmblem size={emblemSize} />
      <Wordmark size={wordSize} />
    </HStack>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1 },
});
