import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/design-system';

/** A card whose rows reach its edges and bring their own padding. */
export function FlushCard({ children }: { children: ReactNode }) {
  return <Card style={styles.card}>{children}</Card>;
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
});
