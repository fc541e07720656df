import { useMemo, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ReadStatus } from '@/core/backend/live';
import { groupByDay, monthsPresent } from '@/core/format/day-groups';
import { useT } from '@/core/language/use-t';
import { Loaded } from '@/design-system';
import { roleAccent, SP, TOKENS, TYPE } from '@/design-system/theme';
import { EmptyCard } from '@/widgets/frames/empty-card';
import { FrameList } from '@/widgets/frames/frame-list';
import { schoolStyles } from '@/widgets/school/styles';

import type { ProgrammeRole } from '../inner-screen';
import type { RowPosition } from '../panel-slice';
import { filterLog, NO_LOG_FILTER, type LogReader } from './log-filter';
import { LogFilters, type FilterLabels } from './log-filters';

interface LogListProps<Row> {
  role: ProgrammeRole;
  /** Newest first. */
  rows: readonly Row[];
  reader: LogReader<Row>;
  labels: FilterLabels & { empty: string; noMatch: string };
  /** Rendered above the filters. */
  header?: ReactNode;
  read: ReadStatus;
  /** Shown while the rows are on their way. */
  loader: ReactElement;
  renderRow: (row: Row, inDay: RowPosition) => ReactNode;
}

/** Past records grouped by day, under a search and filters by status and month. */
export function LogList<Row extends { status: string }>({
  role,
  rows,
  reader,
  labels,
  header,
  read,
  loader,
  renderRow,
}: LogListProps<Row>) {
  const t = useT();
  const [filter, setFilter] = useState(NO_LOG_FILTER);
  const months = useMemo(() => monthsPresent(rows, reader.timeOf, t), [rows, reader, t]);
  const entries = useMemo(
    () =>
      groupByDay(filterLog(rows, reader, filter), reader.timeOf, t).flatMap((day) =>
        day.rows.map((row, index) => ({
          row,
          day: day.label,
          position: { first: index === 0, last: index === day.rows.length - 1 },
        })),
      ),
    [rows, reader, filter, t],
  );
  const hasRows = rows.length > 0;

  return (
    <FrameList
      accentRole={role}
      contentStyle={[schoolStyles.body, schoolStyles.gapless]}
      data={entries}
      keyExtractor={({ row }) => reader.idOf(row)}
      renderItem={({ item: { row, day, position } }) => (
        <>
          {position.first ? (
            <Text accessibilityRole="header" style={styles.day}>
              {day}
            </Text>
          ) : null}
          {renderRow(row, position)}
        </>
      )}
      ListHeaderComponent={
        <View style={styles.header}>
          {header}
          {hasRows ? (
            <LogFilters
              labels={labels}
              months={months}
              filter={filter}
              count={entries.length}
              accent={roleAccent(role).fg}
              onChange={setFilter}
            />
          ) : null}
        </View>
      }
      ListEmptyComponent={
        <View style={styles.empty}>
          {hasRows ? (
            <EmptyCard text={labels.noMatch} />
          ) : (
            <Loaded
              loading={read.loading}
              error={read.error}
              onRetry={read.retry}
              placeholder={loader}
            >
              <EmptyCard text={labels.empty} />
            </Loaded>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: SP.md },
  day: { ...TYPE.strongXs, color: TOKENS.inkMuted, marginTop: SP.lg, marginBottom: SP.sm },
  empty: { marginTop: SP.md },
});
