import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ACard, CardError, CardLoader, EmptyNote, ListRow, TEXT } from '@/admin/kit';
import type { ReadStatus } from '@/core/backend/live';
import { HStack, type IconComponent } from '@/design-system';
import { SP, TOKENS } from '@/design-system/theme';

interface FigureCardProps {
  title: string;
  icon: IconComponent;
  children: ReactNode;
}

/** A card of figures under its heading. */
export function FigureCard({ title, icon: Glyph, children }: FigureCardProps) {
  return (
    <ACard role="region" aria-label={title} style={styles.card}>
      <HStack gap={SP.sm}>
        <Glyph size={16} color={TOKENS.inkMuted} />
        <Text role="heading" style={TEXT.heading}>
          {title}
        </Text>
      </HStack>
      {children}
    </ACard>
  );
}

/** Shows its children once the read has loaded. */
export function CardGate({ read, children }: { read: ReadStatus; children: ReactNode }) {
  if (read.error) return <CardError />;
  return read.loading ? <CardLoader /> : children;
}

interface RecentListProps<Row> {
  title: string;
  read: ReadStatus;
  rows: readonly Row[];
  empty: string;
  keyOf: (row: Row, index: number) => string;
  /** The cells of a row, side by side. */
  renderRow: (row: Row) => ReactNode;
}

/** A heading above a card with the few newest rows of a live read. */
export function RecentList<Row>({
  title,
  read,
  rows,
  empty,
  keyOf,
  renderRow,
}: RecentListProps<Row>) {
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <Text role="heading" style={TEXT.heading}>
        {title}
      </Text>
      <ACard pad={0}>
        <CardGate read={read}>
          {rows.length === 0 ? <EmptyNote>{empty}</EmptyNote> : null}
          {rows.map((row, index) => (
            <ListRow key={keyOf(row, index)} divided={index > 0}>
              <HStack role="listitem" gap={10}>
                {renderRow(row)}
              </HStack>
            </ListRow>
          ))}
        </CardGate>
      </ACard>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SP.md },
  section: { gap: SP.sm },
});
