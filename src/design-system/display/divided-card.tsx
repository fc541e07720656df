import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/design-system/controls/cards';

import { Divider } from './layout';

interface DividedCardProps {
  children: ReactNode;
  /** Keeps the card's side padding, for rows that bring none. */
  inset?: boolean;
}

/** A card of a few rows, with a hairline between them. */
export function DividedCard({ children, inset }: DividedCardProps) {
  return (
    <Card flush={!inset} style={inset ? styles.inset : undefined}>
      {Children.toArray(children).map((row, index) => (
        <Fragment key={isValidElement(row) ? row.key : index}>
          {index > 0 && <Divider />}
          {row}
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  inset: { paddingVertical: 0 },
});
