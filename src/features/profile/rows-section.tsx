import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DividedCard, SectionHeader } from '@/design-system';
import { SP } from '@/design-system/theme';

interface RowsSectionProps {
  title: string;
  /** Rendered at the right end of the heading. */
  action?: ReactNode;
  children: ReactNode;
}

/** A heading over a card of rows. */
export function RowsSection({ title, action, children }: RowsSectionProps) {
  return (
    <View>
      <SectionHeader action={action} style={styles.head}>
        {title}
      </SectionHeader>
      <DividedCard>{children}</DividedCard>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: SP.xs, paddingHorizontal: SP.xs },
});
