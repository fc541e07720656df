import { StyleSheet, Text } from 'react-native';

import { Card } from '@/design-system';
import { font, SP, TOKENS } from '@/design-system/theme';

/** Says that a list has nothing yet, and how it gets something. */
export function EmptyCard({ title, text }: { title: string; text: string }) {
  return (
    <Card style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: SP.xxl },
  title: font(14, '600', TOKENS.ink, { textAlign: 'center' }),
  text: font(12.5, '400', TOKENS.inkMuted, { lineHeight: 18, textAlign: 'center' }),
});
