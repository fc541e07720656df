import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/design-system';
import { SP, TYPE } from '@/design-system/theme';

/** A card of rows under a small caption. */
export function CaptionedCard({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={TYPE.caption}>
        {caption}
      </Text>
      <Card style={styles.card}>{children}</Card>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SP.sm },
  card: { gap: SP.md },
});
