import { StyleSheet, Text } from 'react-native';

import { Card } from '@/design-system';
import { font, TOKENS } from '@/design-system/theme';

/** Stands in place of a list without rows, and says why. */
export function EmptyCard({ children }: { children: string }) {
  return (
    <Card>
      <Text style={styles.text}>{children}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  text: font(13, '400', TOKENS.inkMuted, { textAlign: 'center' }),
});
