import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card, Divider, SectionHeader } from '@/design-system';
import { SP } from '@/design-system/theme';

/** A card of rows that reach its edges, with a hairline between them. */
export function RowsCard({ children }: { children: ReactNode }) {
  return (
    <Card flush>
      {Children.toArray(children).map((row, index) => (
        <Fragment key={isValidElement(row) ? row.key : index}>
          {index > 0 && <Divider />}
          {row}
        </Fragment>
      ))}
    </Card>
  );
}

interface SectionProps {
  title: string;
  /** Stands at the right end of the heading. */
  action?: ReactNode;
  children: ReactNode;
}

/** A heading over a card of rows. */
export function Section({ title, action, children }: SectionProps) {
  return (
    <View>
      <SectionHeader action={action} style={styles.head}>
        {title}
      </SectionHeader>
      <RowsCard>{children}</RowsCard>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: SP.xs, paddingHorizontal: SP.xs },
});
