import { StyleSheet } from 'react-native';

import { SectionHeader } from '@/design-system';
import { SP } from '@/design-system/theme';

/** The title of one of the planner's order lists. */
export function ListHeading({ children }: { children: string }) {
  return <SectionHeader style={styles.heading}>{children}</SectionHeader>;
}

const styles = StyleSheet.create({
  heading: { paddingTop: SP.xs, paddingHorizontal: 0, paddingBottom: 0 },
});
