import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { groupByDay } from '@/core/format/day-groups';
import { fmtMnt, sumBy } from '@/core/format/numbers';
import { useT } from '@/core/language/use-t';
import { useNav } from '@/core/navigation/use-nav';
import { HStack, Loader, TextLink } from '@/design-system';
import { roleAccent, SP, TYPE } from '@/design-system/theme';
import type { HistoryRow } from '@/domain/settlement/history';
import type { PartyRole } from '@/domain/settlement/links';
import { useMyHistory } from '@/domain/settlement/queries';
import { SectionLabel } from '@/features/settlement/captions';
import { FrameList } from '@/widgets/frames/frame-list';
import { Page } from '@/widgets/frames/page';

import { HistoryCard } from './history-card';
import { HistoryDetail } from './history-detail';
import { filterHistory, isFiltering, NO_HISTORY_FILTER } from './history-filter';
import { HistoryFilters } from './history-filters';

/** A row, or the heading of the day that follows. */
type Entry = HistoryRow | { day: string; label: string };

/** The two kinds lie in two collections, so an id alone could name two rows. */
const keyOf = (entry: Entry) => ('day' in entry ? entry.day : `${entry.kind}/${entry.id}`);

/** Every settlement that the account took part in, newest first and grouped by day. */
export function HistoryScreen({ role }: { role: PartyRole }) {
  const t = useT();
  const { back } = useNav();
  const accent = roleAccent(role);
  const { rows, loading, error } = useMyHistory();
  const [filter, setFilter] = useState(NO_HISTORY_FILTER);
  const [opened, setOpened] = useState<HistoryRow>();

  const passing = useMemo(
    () => (isFiltering(filter) ? filterHistory(rows, filter) : rows),
    [rows, filter],
  );
  const entries = useMemo(
    () =>
      groupByDay(passing, (row) => row.createdAt, t).flatMap(({ key, label, rows }): Entry[] => [
        { day: key, label },
        ...rows,
      ]),
    [passing, t],
  );
  // The sheet follows its record as the list does.
  const detail = opened && rows.find((row) => keyOf(row) === keyOf(opened));

  return (
    <Page role={role} title={t('Түүх')} onBack={back}>
      <FrameList
        accentRole={role}
        contentStyle={styles.list}
        data={error ? [] : entries}
        keyExtractor={keyOf}
        renderItem={({ item }) =>
          'day' in item ? (
            <SectionLabel>{item.label}</SectionLabel>
          ) : (
            <HistoryCard row={item} accent={accent} onOpen={setOpened} />
          )
        }
        ListHeaderComponent={
          <>
            <HistoryFilters rows={rows} filter={filter} accent={accent.fg} onChange={setFilter} />
            {/* The rows come from two reads, and half of them would give a wrong sum. */}
            {rows.length > 0 && !loading && !error ? <Summary rows={passing} /> : null}
          </>
        }
        ListEmptyComponent={
          <NoHistory role={role} error={error} loading={loading} hasRows={rows.length > 0} />
        }
        ListFooterComponent={
          isFiltering(filter) && passing.length > 0 ? (
            <TextLink
              label={t('Шүүлтүүрийг цэвэрлэх')}
              color={accent.fg}
              onPress={() => setFilter(NO_HISTORY_FILTER)}
              style={styles.clear}
            />
          ) : null
        }
      />
      {detail ? (
        <HistoryDetail row={detail} accent={accent} onClose={() => setOpened(undefined)} />
      ) : null}
    </Page>
  );
}

function Summary({ rows }: { rows: readonly HistoryRow[] }) {
  const t = useT();
  const totalMnt = sumBy(rows, (row) => row.totalMnt);
  return (
    <HStack justify="space-between" style={styles.summary}>
      <Text style={TYPE.mutedSm}>{`${rows.length} ${t('бичлэг', rows.length)}`}</Text>
      <Text style={TYPE.strongXs}>{`${t('Нийт')} ${fmtMnt(totalMnt)}`}</Text>
    </HStack>
  );
}

interface NoHistoryProps {
  role: PartyRole;
  error: Error | null;
  loading: boolean;
  hasRows: boolean;
}

function NoHistory({ role, error, loading, hasRows }: NoHistoryProps) {
  const t = useT();
  if (error)
    return <Text style={styles.message}>{t('Уншихад алдаа гарлаа. Дахин оролдоно уу.')}</Text>;
  if (loading) return <Loader role={role} style={styles.loader} />;
  const nothing = hasRows
    ? t('Хайлтад тохирох бичлэг алга. Шүүлтүүрээ өөрчилж үзнэ үү.')
    : t('Үйл ажиллагааны түүх алга байна.');
  return <Text style={styles.message}>{nothing}</Text>;
}

const styles = StyleSheet.create({
  list: { padding: SP.lg, paddingBottom: SP.xxl, gap: SP.sm },
  summary: { marginTop: SP.md },
  clear: { alignSelf: 'center', marginTop: SP.md },
  loader: { paddingVertical: 40 },
  message: { ...TYPE.mutedLg, paddingVertical: 40, textAlign: 'center' },
});
