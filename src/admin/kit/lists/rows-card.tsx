import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { isAnswered, type ReadStatus } from '@/core/backend/live';
import { useRowsMoved } from '@/core/use-rows-moved';
import { useSettled } from '@/core/use-settled';
import { RowGuard } from '@/design-system';
import { TOKENS } from '@/design-system/theme';

import { ACard } from '../display/a-card';
import { EmptyNote, ReadGate } from './read-gate';

export interface ListProps<Row> {
  /**
   * The read behind the rows: they, or `empty`, show only once it has loaded. A page that shows its
   * own loading and failure states leaves it out.
   */
  read?: ReadStatus;
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** Return a memoised component, so that typing in the search or a form skips the rows. */
  renderRow: (row: Row, index: number) => ReactNode;
  /** A text, which may hold **bold** spans, or an element. Null leaves out the card too. */
  empty: ReactNode;
  /** The page's own text for a failed read. */
  errorText?: string;
}

/** The rows to show, and the cell around each, which takes no press just after the rows moved. */
export function useCells<Row>(
  { read, rows, keyOf, renderRow }: Omit<ListProps<Row>, 'empty'>,
  top?: number,
) {
  const shown = !read || isAnswered(read) ? rows : [];
  // What stands above the rows often comes with them, before anybody can have aimed at one.
  const settled = useSettled(shown.length > 0, 500);
  const moved = useRowsMoved(shown.map(keyOf), settled ? top : undefined);

  const renderCell = (row: Row, index: number, style: StyleProp<ViewStyle>) => (
    <RowGuard key={keyOf(row)} role="listitem" moved={moved} style={style}>
      {renderRow(row, index)}
    </RowGuard>
  );
  return { shown, renderCell };
}

/** The card of a list without rows: its spinner, its failure or its empty text. */
export function NoRows({
  read,
  empty,
  errorText,
}: Pick<ListProps<unknown>, 'read' | 'empty' | 'errorText'>) {
  const note = typeof empty === 'string' ? <EmptyNote>{empty}</EmptyNote> : empty;
  if (!read) return note ? <ACard pad={0}>{note}</ACard> : null;

  return (
    <ACard pad={0}>
      <ReadGate read={read} errorText={errorText}>
        {note}
      </ReadGate>
    </ACard>
  );
}

interface RowsCardProps<Row> extends ListProps<Row> {
  /** Changes when something above the rows comes or goes, which moves them. */
  top?: number;
}

/** A short list in one card. A list that can pass a hundred rows takes `AdminListScreen`. */
export function RowsCard<Row>({ top, ...list }: RowsCardProps<Row>) {
  const { shown, renderCell } = useCells(list, top);
  if (shown.length === 0) return <NoRows {...list} />;

  return (
    <ACard pad={0} role="list">
      {shown.map((row, index) => renderCell(row, index, index > 0 && styles.divided))}
    </ACard>
  );
}

const styles = StyleSheet.create({
  divided: { borderTopWidth: 0.5, borderTopColor: TOKENS.hairline },
});
