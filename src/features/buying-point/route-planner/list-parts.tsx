import { StyleSheet, Text } from 'react-native';

import { Card, SectionHeader } from '@/design-system';
import { font, SP, TOKENS } from '@/design-system/theme';

/** The title of one of the planner's order lists. */
export function ListHeading({ children }: { children: string }) {
  return <SectionHeader style={styles.heading}>{children}</SectionHeader>;
}

/** Stands in place of a list without orders. */
export function EmptyList({ children }: { children: string }) {
  return (
    <Card>
      <Text style={styles.empty}>{children}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  heading: { paddingTop: SP.xs, paddingHorizontal: 0, paddingBottom: 0 },
  empty: font(13, '400', TOKENS.inkMuted, { textAlign: 'center' }),
});
